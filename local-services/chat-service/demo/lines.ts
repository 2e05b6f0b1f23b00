/** What buyer and seller write in turns over the weeks until a puppy moves. */
export const longTalk = `
Hello! Is the litter still with its mother? We have been looking for a long time.
Good morning! Yes, all of them, and she doesn't let them out of her sight. Where do you live?
In a small house with a garden, ten minutes from the woods. My sister brings her old terrier on Sundays.
That sounds like a good place. Have you had a dog before?
Two, one after the other. The last one reached fifteen.
Then you know what you let yourselves in for! Would you like to visit?
Very much. Would Saturday afternoon suit you?
Saturday at three is fine. The gate sticks: push it.
Thank you for having us. The children have talked of nothing else since.
They were very gentle with the little ones. Come again when you like.
What do they eat at the moment?
Soaked puppy food four times a day, and a little cottage cheese on Sundays.
We will get the same, so that not everything changes at once.
Good idea. I give you a bag for the first week.
Have they seen the vet yet?
On Tuesday. First vaccination, microchip, and everybody was weighed. All well.
How did they take it?
Two shouted, one slept through it. Guess which.
I think I know! Does he still carry the blue rope about?
Day and night. I will pack it for you.
We have put up a gate at the stairs now.
Very wise. They climb before they can walk down.
Is it all right if my mother comes along next time?
Of course. There is cake if she comes on a Thursday.
Which brush do you use?
A soft one for now. Two minutes in the evening, so that they get used to hands.
Do they sleep through the night?
From eleven to six, with a bit of luck. At your place it will take a week.
We have taken two weeks off, both of us.
That is the best present you can give a puppy.
I found a puppy class that begins next month.
The one at the village hall? Go there, they are kind and strict.
`
  .trim()
  .split('\n');

/** The same about a horse, and all that comes with it. */
export const longTalkAboutHorse = `
Hello! Is this still for sale? We have been looking for a long time.
Good morning! Yes, it is. Where do you live?
Ten minutes from the woods, with a yard next door that has room for us.
That sounds like a good place. Have you had a horse before?
Two, one after the other. The last one reached thirty.
Then you know what you let yourselves in for! Would you like to visit?
Very much. Would Saturday afternoon suit you?
Saturday at three is fine. The gate sticks: push it.
Thank you for having us. My daughter has talked of nothing else since.
She has a quiet hand. Come again when you like.
What about the winter: in at night, or out all day?
Out by day, in by night, with a rug below ten degrees of frost.
Is it all right if our trainer comes along next time?
Of course. There is cake if she comes on a Thursday.
Would you keep everything until the end of the month?
Gladly. I will put your name on the door.
`
  .trim()
  .split('\n');

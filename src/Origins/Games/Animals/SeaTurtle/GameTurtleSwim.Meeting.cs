/*
 * Brings on the creatures of each dive and remembers who joined the turtle. Meet chooses them by
 * the number of the dive and has the Put methods place them out at the side; these go through
 * PutCreature, which gives the Creature a callback for the first time it is reached. For those
 * that can come along the callback leads to TakeAlong, which adds them to friends and notes them
 * as positions in the company table. Reunite reads that note to put them back, so table and note
 * have to agree.
 */
using Sounds = Corvanta.Games.Animals.SeaTurtle.OriginAudioDataTurtleSwim;

namespace Corvanta.Games.Animals.SeaTurtle;

// On each dive she meets somebody else, on the last a whale. None swims into her way: whom the child leads her to
// comes along, if it can.
public sealed partial class GameTurtleSwim
{
    const string Company = "Friends";
    /// <summary>
    /// Serves both as the case in Meet and as the index of the light that the lanterns brighten, so
    /// the two stay together.
    /// </summary>
    const int DarkDive = 3;
    const float Entrance = 10.5f;
    /// <summary>
    /// How far each lantern moves the light towards white, reckoned from the dark one: the first to
    /// 0.22, the fourth to 0.88.
    /// </summary>
    const float ShareOfLamp = 0.22f;

    static readonly ParticleKind spout = ParticleKind.Bubbles with { Rate = 0, Burst = 24, Duration = 0 };

    // Who can come along, as it looks then, and what it says.
    static readonly (Sprite Look, Sounds Voice)[] company =
    [
        (Reef.Puffed, Sounds.Puffs),
        .. Reef.Shoal.Select(look => (look, Sounds.FishDart)),
        (Reef.Lantern, Sounds.LampChimes),
        .. Reef.SeaHorses.Select(look => (look, Sounds.SeaHorseTwirls)),
    ];

    /// <summary>
    /// Goes up once for each lantern, since a Creature calls its callback only the first time.
    /// </summary>
    int lamps;

    /// <summary>
    /// The story ends once they have been put in the water and announced; it doesn't wait for
    /// anyone to be met.
    /// </summary>
    Story Meet(int dive)
    {
        yield return Wait.Seconds(1.2f);
        switch (dive)
        {
            case 0:
                Announce(Sounds.Seaweed);
                yield return Wait.Seconds(1.5f);
                foreach (var y in (float[])[2.7f, -1.7f, 2.3f])
                {
                    PutPuffer(y);
                    yield return Wait.Seconds(1.6f);
                }
                break;
            case 1:
                Announce(Sounds.HelloFish);
                for (var fish = 0; fish < 9; fish++)
                    PutFish(fish);
                yield return Wait.Seconds(4);
                PutStar(0.6f);
                break;
            case 2:
                Announce(Sounds.HelloRay);
                PutRay();
                break;
            case DarkDive:
                Announce(Sounds.Lamps);
                for (var lamp = 0; lamp < 5; lamp++)
                {
                    PutLantern(lamp % 2 == 0 ? Reef.Rows[0] : Reef.Rows[^1]);
                    yield return Wait.Seconds(0.9f);
                }
                break;
            case 4:
                Announce(Sounds.HelloSeaHorses);
                for (var horse = 0; horse < 3; horse++)
                    PutSeaHorse(horse);
                break;
            default:
                PutWhale();
                yield return Wait.Seconds(1.4f);
                Announce(Sounds.Whale);
                break;
        }
    }

    void TakeAlong(Creature friend)
    {
        // Joining comes first, so the note has the newcomer in it, and no longer the one that had
        // to leave.
        friends.Join(friend);
        // Each friend is noted by its place in company, found through its sprite: a swollen puffer
        // is 0. A look that is missing there would be noted as -1, which Reunite can't use as an
        // index.
        Note(
            Company,
            string.Join(' ', friends.All.Select(each => Array.FindIndex(company, kind => kind.Look == each.Look)))
        );
    }

    // Whoever came along before the child was called away waits in the water.
    void Reunite()
    {
        foreach (var number in Recall(Company).Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var (look, voice) = company[int.Parse(number)];
            // With a reach of 0 the turtle can't set it off, as no distance is below 0; a finger
            // still gets its voice.
            var friend = PutCreature("Friend", look, new(-Entrance, 0), default, reach: 0, voice, _ => { });
            // Only puffers are drawn as they come towards her.
            friend.Object.Need<SpriteRenderer>().FlipX = look != Reef.Puffed;
            // Join turns the picture round, which is why it was first set as it looks on arrival.
            friends.Join(friend);
        }
    }

    /// <summary>
    /// Where several lie under the finger, only the first one found answers.
    /// </summary>
    static void Greet(Vector2 finger) => Find.All<Creature>().Find(creature => creature.IsAt(finger))?.Answer();

    Creature PutCreature(
        string name,
        Sprite look,
        Vector2 place,
        Vector2 pace,
        float reach,
        Sounds voice,
        Action<Creature> met
    )
    {
        var creature = Put(name, new Creature(turtle, pace, reach, voice, met), place);
        creature.Object.Add(new SpriteRenderer(look) { Order = Reef.Fish });
        return creature;
    }

    // It swells, and comes to the party as a balloon.
    void PutPuffer(float y) =>
        PutCreature(
            "Puffer",
            Reef.Puffer,
            new(Entrance, y),
            new(-2.4f, 0),
            reach: 1.1f,
            Sounds.Puffs,
            puffer =>
            {
                // Changed before TakeAlong, for company lists the swollen look and the note is
                // made from it.
                puffer.Object.Need<SpriteRenderer>().Sprite = Reef.Puffed;
                puffer.PunchScale(0.3f, 0.7f, vibrato: 5);
                TakeAlong(puffer);
            }
        );

    void PutFish(int number)
    {
        // Even numbers swim above, odd ones below: fish 0 comes in at (10.5, 2.5), fish 1 at
        // (11.35, -1.4).
        var place = new Vector2(Entrance + 0.85f * number, 0.6f + (number % 2 == 0 ? 1 : -1) * (1.9f + 0.1f * number));
        var fish = PutCreature(
            "Fish",
            Reef.Shoal[number % 2],
            place,
            new(-2.9f, 0),
            reach: 1.05f,
            Sounds.FishDart,
            TakeAlong
        );
        fish.Object.Need<SpriteRenderer>().FlipX = true;
    }

    void PutStar(float y) =>
        PutCreature(
            "Star",
            Reef.Star,
            new(Entrance, y),
            new(-2.1f, 0),
            reach: 1.1f,
            Sounds.StarGiggles,
            star =>
            {
                star.TurnBy(540, 1.6f).Eased(Ease.OutQuad);
                // It doesn't join, but sinks away down to the left until Creature removes it.
                star.Pace = new(-1, -2.2f);
            }
        );

    void PutRay()
    {
        // Being met only makes it turn once; with no goal it swims on until Creature removes it
        // beyond 17 units.
        var ray = PutCreature(
            "Ray",
            Reef.Ray,
            new(Entrance + 1.5f, 2.6f),
            new(-2, -0.25f),
            reach: 2,
            Sounds.RayWings,
            ray => ray.TurnBy(360, 1.4f).Eased(Ease.InOutSine)
        );
        ray.ScaleYTo(0.66f, 0.9f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        Sounds.RayWings.Play();
    }

    // Each that she takes along makes the deep a little brighter.
    void PutLantern(float y)
    {
        var lantern = PutCreature(
            "Lantern",
            Reef.Lantern,
            new(Entrance, y),
            new(-1.9f, 0),
            reach: 1.3f,
            Sounds.LampChimes,
            lantern =>
            {
                Particles.Burst(ParticleKind.Stars, lantern.Place + new Vector2(-0.8f, 0.8f));
                TakeAlong(lantern);
                Light(Rgba.Lerp(Reef.Light[DarkDive], Rgba.White, ShareOfLamp * ++lamps), 0.8f);
            }
        );
        lantern.Object.Need<SpriteRenderer>().FlipX = true;
    }

    void PutSeaHorse(int number)
    {
        var place = new Vector2(Entrance + 1.7f * number, number % 2 == 0 ? 2.5f : -1.6f);
        var horse = PutCreature(
            "Sea horse",
            Reef.SeaHorses[number],
            place,
            new(-1.9f, 0),
            reach: 1.2f,
            Sounds.SeaHorseTwirls,
            horse =>
            {
                horse.ScaleXTo(-1, 0.35f).Eased(Ease.InOutSine).ThereAndBack().Times(4);
                TakeAlong(horse);
            }
        );
        horse.Object.Need<SpriteRenderer>().FlipX = true;
    }

    // She comes from behind, and takes her time.
    void PutWhale()
    {
        // A reach of 0 keeps the turtle from setting her off, so she spouts only for a finger. At
        // 2.1 units a second she needs 15 s from -14.5 to 17, beyond which Creature removes her.
        var whale = PutCreature(
            "Whale",
            Reef.Whale,
            new(-14.5f, 1.5f),
            new(2.1f, 0.05f),
            reach: 0,
            Sounds.WhaleSings,
            whale => Particles.Burst(spout, whale.Place + new Vector2(1.6f, 2.4f))
        );
        whale.Object.Need<SpriteRenderer>().Order = Reef.Giants;
        var fluke = whale.Object.Put(
            "Fluke",
            new SpriteRenderer(Reef.Fluke) { Order = Reef.Giants - 1 },
            new(-4.5f, 0)
        );
        fluke.TurnTo(16, 1.3f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        Sounds.WhaleSings.Play();
    }
}

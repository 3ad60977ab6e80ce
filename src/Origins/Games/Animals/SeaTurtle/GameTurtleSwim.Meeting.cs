using Sounds = Corvanta.Games.Animals.SeaTurtle.OriginAudioDataTurtleSwim;

namespace Corvanta.Games.Animals.SeaTurtle;

// On each dive she meets somebody else; on the last, a whale.
public sealed partial class GameTurtleSwim
{
    const float Entrance = 10.5f;

    static readonly ParticleKind spout = ParticleKind.Bubbles with { Rate = 0, Burst = 24, Duration = 0 };

    Story Meet(int dive)
    {
        yield return Wait.Seconds(1.2f);
        switch (dive)
        {
            case 0:
                Say(Sounds.Seaweed);
                yield return Wait.Seconds(1.5f);
                foreach (var y in (float[])[2.4f, -1, 1])
                {
                    PutPuffer(y);
                    yield return Wait.Seconds(1.6f);
                }
                break;
            case 1:
                Say(Sounds.HelloFish);
                for (var fish = 0; fish < 9; fish++)
                    PutFish(fish);
                yield return Wait.Seconds(4);
                PutStar(0.6f);
                break;
            case 2:
                Say(Sounds.HelloRay);
                PutRay();
                break;
            case 3:
                Say(Sounds.Lamps);
                for (var lamp = 0; lamp < 5; lamp++)
                {
                    PutLantern(Reef.Rows[lamp]);
                    yield return Wait.Seconds(0.9f);
                }
                break;
            case 4:
                Say(Sounds.HelloSeaHorses);
                for (var horse = 0; horse < 3; horse++)
                    PutSeaHorse(horse);
                break;
            default:
                PutWhale();
                yield return Wait.Seconds(1.4f);
                Say(Sounds.Whale);
                break;
        }
    }

    Creature PutCreature(string name, Sprite look, Vector2 place, Vector2 pace, float reach, Action<Creature> met)
    {
        var creature = Put(name, new Creature(turtle, pace, reach, met), place);
        creature.Object.Add(new SpriteRenderer(look) { Order = Reef.Fish });
        return creature;
    }

    // It swells, and floats off like a balloon.
    void PutPuffer(float y) =>
        PutCreature(
            "Puffer",
            Reef.Puffer,
            new(Entrance, y),
            new(-2.4f, 0),
            reach: 1.1f,
            puffer =>
            {
                Sounds.Puffs.Play();
                puffer.Object.Need<SpriteRenderer>().Sprite = Reef.Puffed;
                puffer.PunchScale(0.3f, 0.7f, vibrato: 5);
                puffer.Pace = new(-0.6f, 3.4f);
            }
        );

    // They part before her.
    void PutFish(int number)
    {
        var place = new Vector2(Entrance + 0.85f * number, 0.6f + 1.3f * MathF.Sin(2.4f * number));
        var fish = PutCreature(
            "Fish",
            Reef.Shoal[number % 2],
            place,
            new(-2.9f, 0),
            reach: 1.9f,
            fish =>
            {
                Sounds.FishDart.Play();
                fish.Pace = new(-3.4f, fish.Place.Y > turtle.Nose.Y ? 3 : -3);
            }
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
            star =>
            {
                Sounds.StarGiggles.Play();
                star.TurnBy(540, 1.6f).Eased(Ease.OutQuad);
                star.Pace = new(-1, -2.2f);
            }
        );

    void PutRay()
    {
        var ray = PutCreature("Ray", Reef.Ray, new(Entrance + 1.5f, 2.6f), new(-2, -0.25f), reach: 2, Roll);
        ray.ScaleYTo(0.66f, 0.9f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        Sounds.RayWings.Play();

        static void Roll(Creature ray)
        {
            Sounds.RayWings.Play();
            ray.TurnBy(360, 1.4f).Eased(Ease.InOutSine);
        }
    }

    // Each lights up for whoever comes near.
    void PutLantern(float y)
    {
        var lantern = PutCreature("Lantern", Reef.Lantern, new(Entrance, y), new(-1.9f, 0), reach: 1.6f, Greet);
        lantern.Object.Need<SpriteRenderer>().FlipX = true;

        static void Greet(Creature lantern)
        {
            Sounds.LampChimes.Play();
            Particles.Burst(ParticleKind.Stars, lantern.Place + new Vector2(-0.8f, 0.8f));
            lantern.PunchScale(0.2f, 0.7f, vibrato: 4);
            lantern.Pace += new Vector2(0.6f, 0);
        }
    }

    void PutSeaHorse(int number)
    {
        var place = new Vector2(Entrance + 1.7f * number, 2.2f - 1.7f * number);
        var horse = PutCreature("Sea horse", Reef.SeaHorses[number], place, new(-1.9f, 0), reach: 1.2f, Twirl);
        horse.MoveBy(new Vector2(0, 0.7f), 0.8f + 0.1f * number).Eased(Ease.InOutSine).ThereAndBack().Forever();
        horse.Object.Need<SpriteRenderer>().FlipX = true;

        static void Twirl(Creature horse)
        {
            Sounds.SeaHorseTwirls.Play();
            horse.ScaleXTo(-1, 0.35f).Eased(Ease.InOutSine).ThereAndBack().Times(4);
        }
    }

    // She comes from behind, and takes her time.
    void PutWhale()
    {
        var whale = PutCreature("Whale", Reef.Whale, new(-14.5f, 1.5f), new(2.1f, 0.05f), reach: 0, Spout);
        whale.Object.Need<SpriteRenderer>().Order = Reef.Giants;
        var fluke = whale.Object.Put(
            "Fluke",
            new SpriteRenderer(Reef.Fluke) { Order = Reef.Giants - 1 },
            new(-4.5f, 0)
        );
        fluke.TurnTo(16, 1.3f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        Sounds.WhaleSings.Play();

        static void Spout(Creature whale)
        {
            Sounds.WhaleSings.Play();
            Particles.Burst(spout, whale.Place + new Vector2(1.6f, 2.4f));
        }
    }
}

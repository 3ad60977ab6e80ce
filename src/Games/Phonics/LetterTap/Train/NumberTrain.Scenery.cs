using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

// The country, the engine and who rides along.
sealed partial class NumberTrain
{
    void CastCountry()
    {
        var corner = Screen.Spot(0, 0);
        country = new StageObject("Country", GameCamera.Object);
        country.Put("Sky", new SpriteRenderer(TrainPaper.Sky), corner).With(Sparkling(Sounds.Tap));
        country.Put("Clouds", new Parallax(train, TrainPaper.Cloud, pitch: 7, nearness: 0.12f), corner);
        country.Put("Trees", new Parallax(train, TrainPaper.Trees, pitch: 9, nearness: 0.4f), corner);
        country.Put("Valley", new SpriteRenderer(TrainPaper.Valley), corner).With(Sparkling(Sounds.Tap));
        Put(
            "Viaduct",
            new Parallax(train, TrainPaper.Arch, TrainPaper.ArchPitch / Screen.PixelsPerUnit, nearness: 1)
            {
                Follows = GameCamera,
            },
            corner
        );
    }

    void CastEngine(Vector2 at)
    {
        var engine = train
            .Object.Put("Engine", new SpriteRenderer(TrainPaper.Engine) { Order = DrawOrder.DoorInside }, at)
            .Object;
        train.PutWheel(engine, -128, 62, 64);
        train.PutWheel(engine, 30, 62, 64);
        train.PutWheel(engine, 170, 42, 44);
        var steam = ParticleKind.Dust with
        {
            Burst = 0,
            Rate = 4,
            Duration = float.PositiveInfinity,
            Colours = [Colour.Cream],
            Size = (0.7f, 1.1f),
            Direction = (110, 150),
            Speed = (3, 4),
            Lifetime = (1.2f, 1.6f),
        };
        engine.Put(
            "Steam",
            new Particles(steam) { PlaysByItself = true, Order = DrawOrder.BackgroundPattern },
            new Vector2(1.15f, 4.5f)
        );
        Ride(Cat, at + new Vector2(-1.3f, 4.4f));
    }

    void Ride(Actor rider, Vector2 at) => Invite(rider, at, 0.8f).Object.SetParent(train.Object, keepWorldPlace: false);
}

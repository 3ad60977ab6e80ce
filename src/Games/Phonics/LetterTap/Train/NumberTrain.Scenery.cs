using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

// The country, the engine and who rides along.
sealed partial class NumberTrain
{
    static readonly ParticleKind steam = ParticleKind.Dust with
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

    void CastCountry()
    {
        var corner = Screen.Spot(0, 0);
        country = new StageObject("Country", GameCamera.Object);
        country.Put("Sky", new SpriteRenderer(TrainPaper.Sky), corner).With(Sparkling(Sounds.Tap));
        country.Put("Clouds", new EndlessRow(TrainPaper.Cloud, pitch: 7, () => train.Travelled * 0.12f), corner);
        country.Put("Trees", new EndlessRow(TrainPaper.Trees, pitch: 9, () => train.Travelled * 0.4f), corner);
        country.Put("Valley", new SpriteRenderer(TrainPaper.Valley), corner).With(Sparkling(Sounds.Tap));
        Put(
            "Viaduct",
            new EndlessRow(TrainPaper.Arch, TrainPaper.ArchPitch / Screen.PixelsPerUnit, () => train.Travelled)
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
        PutSteam(engine, steam, new Vector2(1.15f, 4.5f));
        Invite(Cat, at + new Vector2(-1.3f, 4.4f), 0.8f).Object.SetParent(train.Object, keepWorldPlace: false);
    }

    // A stove is lit in every wagon with a chimney.
    static void LightStove(Wagon wagon) =>
        PutSteam(
            wagon.Object,
            steam with
            {
                Rate = 1.1f,
                Size = (0.35f, 0.6f),
                Speed = (1.2f, 1.8f),
                Lifetime = (1.4f, 2),
            },
            new Vector2(0.9f, 5.5f)
        );

    static void PutSteam(StageObject on, ParticleKind kind, Vector2 at) =>
        on.Put("Steam", new Particles(kind) { PlaysByItself = true, Order = DrawOrder.BackgroundPattern }, at);

    void SeatBot(Wagon wagon, string looks) =>
        wagon.Rider = Invite(new Actor(Bots.Front) { HasShadow = false }.Wear(looks), new Vector2(0, 4.83f), 0.8f);
}

using Sounds = Corvanta.Games.Codes.RobotRoo.RRMayanAudioDB;

namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>Behind the last door everybody dances who has ever shown a code, each in its own way. Who is tapped has a solo.</summary>
[Scene(SceneName)]
[NeedsClassicChild]
public sealed class MayanEnding() : PlayedGame(new AudioDB<Sounds>())
{
    public const string SceneName = "RobotRoo_MayanEnding";

    const int Rounds = 12;

    readonly List<(Actor Actor, Func<string> Step)> guests = [];
    CloudTransitionHandlerInUICanvas clouds = null!;
    BackToWorld back = null!;

    protected override IEnumerable<Asset> Needs =>
        [
            PartyParts.Sheet,
            Hoppers.Roo,
            Hoppers.Bilby,
            RollingRobot.Roo,
            Singers.Bird,
            Singers.Zizu,
            Quetzal.Front,
            .. CloudTransitionHandlerInUICanvas.Needs,
        ];

    protected override WayOut CastHalf(Canvas buttons)
    {
        Put("Volumes", new ChildsVolumes());
        clouds = Put("Clouds", new CloudTransitionHandlerInUICanvas());
        return back = BackToWorld.PutOn(buttons, clouds);
    }

    // Who stands where, back to front.
    protected override void Cast()
    {
        Put("Temple", new SpriteRenderer(PartyParts.Scenery), Screen.Spot(0, 0)).With(Sparkling(Sounds.Tap));
        Invite("Quetzal", Quetzal.Front, new(960, 400), 0.8f, AnyOf("flinch", "tickled", "cheer", "show"));
        Invite("Roo", Hoppers.Roo, new(960, 742), 0.78f, AnyDance);
        Invite("Robot", RollingRobot.Roo, new(560, 884), 0.9f, () => DanceSteps.MishapOf(Chance.Range(0, 8)));
        Invite("Bilby", Hoppers.Bilby, new(1370, 884), 0.9f, AnyDance);
        Invite("Zizu", Singers.Zizu, new(290, 1128), 1, AnyOf("bonk", "cheer", "hitL", "hitR"));
        Invite("Bird", Singers.Bird, new(1620, 1128), 1.1f, AnyOf("flap", "puzzled", "cheer", Singers.SongOf(6)));
    }

    protected override void OnCreated() => clouds.TakeOver();

    protected override Story Play()
    {
        Sounds.Victory.Play();
        yield return clouds.ClearCloud();
        StartRoutine(Dance());
        yield return Say(Sounds.RRMayan_Outro2);
        yield return Wait.Seconds(Rounds * DanceSteps.Seconds);
        Particles.Burst(ParticleKind.Confetti, Vector2.Zero);
        foreach (var (actor, _) in guests)
            actor.Play("cheer");
        yield return Wait.Seconds(2);
        back.Leave();
    }

    static string AnyDance() => DanceSteps.Of(Chance.Range(0, 8));

    static Func<string> AnyOf(params string[] motions) => () => Chance.Pick(motions);

    void Invite(string name, Puppet puppet, Vector2 place, float size, Func<string> step)
    {
        var actor = new Actor(puppet) { Order = 20 + guests.Count };
        guests.Add((actor, step));
        Put(name, actor, Screen.Spot(place.X, place.Y)).Sized(size).With(new Toy(Solo));

        void Solo()
        {
            Sounds.QuetzelCelebrate.Play();
            actor.Play(step());
            Particles.Burst(ParticleKind.Stars, actor.PlaceOf("head"));
        }
    }

    Story Dance()
    {
        while (true)
        {
            foreach (var (actor, step) in guests)
                actor.Play(step());
            yield return Wait.Seconds(1.5f * DanceSteps.Seconds);
        }
    }
}

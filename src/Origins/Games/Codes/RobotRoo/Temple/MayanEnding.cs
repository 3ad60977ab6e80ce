/*
 * Stages a closing party of six puppets. Cast invites them into guests, the keeper first at his
 * place and the others twelve units to the side; Play lets those hop in one after the other,
 * starts Dance beside itself, waits for the Encore and leaves after a last cheer. A tap and the
 * dance meet in ledBy: Lead writes the step there, and the next round of Dance takes it up and
 * clears it.
 */
using Sounds = Corvanta.Games.Codes.RobotRoo.RRMayanAudioDB;

namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>
/// Behind the last door everybody comes to dance who has ever shown a code. Who is tapped leads: all that know its step
/// dance it too.
/// </summary>
[Scene(SceneName)]
[NeedsClassicChild]
public sealed class MayanEnding() : PlayedGame(new AudioDB<Sounds>())
{
    public const string SceneName = "RobotRoo_MayanEnding";

    /// <summary>The keeper is there first.</summary>
    public static readonly Vector2 Keeper = Screen.Spot(960, 400);
    public const float KeeperSize = 0.8f;

    const int RoundsBetweenCheers = 3;
    const float SecondsOfRound = 1.5f * DanceSteps.Seconds;

    static readonly Vector2 sideways = new(12, 0);
    /// <summary>
    /// One shared delegate, which Lead and Dance compare with ==. A guest follows a leader only if
    /// it was invited with this very field; another lambda with the same body would not count as
    /// equal.
    /// </summary>
    static readonly Func<string> anyDance = () => DanceSteps.Of(Chance.Range(0, 8));

    readonly List<(Actor Actor, Vector2 Place, Func<string> Step)> guests = [];
    /// <summary>
    /// Set in CastHalf, which therefore has to run before Play gets to its end.
    /// </summary>
    BackToWorld back = null!;
    /// <summary>
    /// The step for the coming round, or null if nobody has led.
    /// </summary>
    string? ledBy;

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
        var clouds = Put("Clouds", new CloudTransitionHandlerInUICanvas());
        return back = BackToWorld.PutOn(buttons, clouds);
    }

    // Who stands where, back to front.
    protected override void Cast()
    {
        Put("Temple", new SpriteRenderer(PartyParts.Scenery), Screen.Spot(0, 0)).With(Sparkling(Sounds.Tap));
        // The order of invitations matters: the first guest is the keeper, whom Play skips by
        // index, and later ones are drawn further in front, from 20 for him to 25 for Roo.
        Invite("Quetzal", Quetzal.Front, Keeper, KeeperSize, AnyOf("flinch", "tickled", "cheer", "show"));
        Invite("Robot", RollingRobot.Roo, Screen.Spot(560, 884), 0.9f, anyDance);
        Invite("Bilby", Hoppers.Bilby, Screen.Spot(1370, 884), 0.9f, anyDance);
        Invite("Zizu", Singers.Zizu, Screen.Spot(290, 1128), 1, AnyOf("bonk", "cheer", "hitL", "hitR"));
        Invite("Bird", Singers.Bird, Screen.Spot(1620, 1128), 1.1f, AnyOf("flap", "puzzled", "cheer", "sing6"));
        // In front of the stair: the bird's tail hangs down it.
        Invite("Roo", Hoppers.Roo, Screen.Spot(960, 1140), 0.95f, anyDance);
        guests[0].Actor.Play("dance");
    }

    protected override Story Play()
    {
        Sounds.Party.Play();
        Say(Sounds.RRMayan_Outro2);
        // The jumps are not waited for, so a guest sets off every 0.45 seconds and the fifth
        // starts after 1.8.
        foreach (var (actor, place, _) in guests.Skip(1))
        {
            Sounds.Tap.Play();
            actor.JumpTo(place, 1.2f, 0.8f, 2).Eased(Ease.Linear);
            yield return Wait.Seconds(0.45f);
        }
        yield return Wait.Seconds(0.4f);
        // Dance has no end of its own, so waiting for it here would keep the party from ever
        // closing.
        StartRoutine(Dance());
        yield return Encore.IsOver([.. guests.Skip(1).Select(guest => guest.Actor)]);
        Sounds.Party.FadeOut(0.4f);
        Sounds.Victory.Play();
        Particles.Burst(ParticleKind.Confetti, Vector2.Zero);
        foreach (var (actor, _, _) in guests)
            actor.Play("cheer");
        yield return Wait.Seconds(2.5f);
        back.Leave();
    }

    /// <summary>
    /// Picks anew at each call. What it returns differs from anyDance, so these guests keep to
    /// their own motions.
    /// </summary>
    static Func<string> AnyOf(params string[] motions) => () => Chance.Pick(motions);

    // They come from the side on which they will stand.
    void Invite(string name, Puppet puppet, Vector2 place, float size, Func<string> step)
    {
        var actor = new Actor(puppet) { Order = 20 + guests.Count };
        // Has to be worked out before the guest is added, as an empty list marks the keeper. An x
        // of exactly 0 counts as left.
        var from = guests.Count == 0 ? place : place + (place.X > 0 ? sideways : -sideways);
        guests.Add((actor, place, step));
        Put(name, actor, from).Sized(size).With(new Toy(Lead));

        void Lead()
        {
            Sounds.QuetzelCelebrate.Play();
            var motion = step();
            actor.Play(motion);
            Particles.Burst(ParticleKind.Stars, actor.PlaceOf("head"));
            // Other motions leave an earlier lead standing: tapping Roo and then Zizu still lets
            // Roo's step lead.
            ledBy = step == anyDance ? motion : ledBy;
        }
    }

    Story Dance()
    {
        for (var round = 1; ; round++)
        {
            if (round % RoundsBetweenCheers == 0)
                Sounds.QuetzelCelebrate.Play();
            // Without a leader step() is called for each guest, so the dancers may differ.
            foreach (var (actor, _, step) in guests)
                actor.Play(step == anyDance && ledBy != null ? ledBy : step());
            // A lead lasts one round; a tap during the wait below counts for the next.
            ledBy = null;
            yield return Wait.Seconds(SecondsOfRound);
        }
    }
}

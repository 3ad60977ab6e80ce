/*
 * Plays a short scene between the world menu and the easels, and runs in either direction.
 * IsWayOut, raised by whoever leads here, decides which greeting is heard, whether the pan grows
 * and which scene follows. Cast sets up the table, the pan and Davev, and Play goes through it
 * once and moves on by itself.
 */
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.ArtApp;

/// <summary>The studio's hall. Re Davev greets whoever comes, opens the pan of the country, and says goodbye on the way out.</summary>
[Scene(SceneName)]
[NeedsArtist]
public sealed class ArtMenu : Room
{
    public const string SceneName = "_Menu";

    const string Worlds = "ArtAppWorldMenu";

    static readonly SoundTable welcomes = SoundTable.Named("ArtApp.Menu.welcomeClips");
    static readonly SoundTable goodbyes = SoundTable.Named("ArtApp.Menu.byeClips");

    readonly SoundSource voice = new();
    Actor davev = null!;
    StageObject pan = null!;

    /// <summary>The child is leaving, and does not come in.</summary>
    public static ref bool IsWayOut => ref Theatre.Keep<Way>().IsOut;

    protected override IEnumerable<Asset> Needs =>
        [PaintBox.Sheet, Friends.Davev, welcomes, goodbyes, .. SFXHolder.Needs];

    protected override void Cast()
    {
        Put("Table", new SpriteRenderer(PaintBox.Table), Screen.Spot(0, 0));
        Put("Volumes", new ChildsVolumes());
        Put("Music", ArtRoom.NewMusic());
        Put("Sounds", new SFXHolder());
        var (picture, place) = PaintBox.PanOf(Course.Chosen);
        pan = Put("Pan", new SpriteRenderer(picture), place).Object;
        Object.Add(voice);
        davev = Put("Davev", new Actor(Friends.Davev) { Voice = voice, Order = 2 }, Screen.Spot(1640, 1110));
        davev.ScaleTo(1.6f);
        davev.Object.Add(new BoxCollider(2.2f, 3) { Offset = new(0, 1.4f) });
        davev.Object.Add(new Tappable()).Tapped.Add(() => davev.Play("hop"));
    }

    protected override Story Play()
    {
        // Read once and lowered at once, so that the next visit is a welcome again. The rest goes
        // by the local copy.
        var isOut = IsWayOut;
        IsWayOut = false;
        ArtCounters.Fetch();
        // On the way in, the greeting leaves time to prepare what the easels and the painting room
        // need. On the way out neither comes next.
        if (!isOut)
            Bakery.Shared.BakeAhead(Scenes.NeedsOf(Course.Chosen.Easels).Concat(Scenes.NeedsOf(Course.Chosen.Name)));
        yield return Wait.Seconds(0.4f);
        davev.Play("wave");
        // Speaking starts here but is waited for only after the pan has grown, so both happen
        // together and the scene does not change in the middle of the line.
        var line = voice.Play(Chance.Pick((isOut ? goodbyes : welcomes).Entries));
        if (!isOut)
            yield return pan.ScaleTo(1.35f, 0.9f).Eased(Ease.InOutSine);
        yield return line;
        LoadNextSceneWithCanvasFade(isOut ? Worlds : Course.Chosen.Easels, BLUE);
    }

    sealed class Way
    {
        public bool IsOut;
    }
}

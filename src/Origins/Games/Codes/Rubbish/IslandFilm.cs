using Corvanta.Look.Classic.Rubbish;
using Corvanta.Zadarid.LostCompass;
using Zadarid.GameData.Zeridodoz;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>How the island came by its heaps; and, once the last of them is gone, how it looks without.</summary>
[Scene(SceneName)]
public sealed class IslandFilm(bool isEnding) : Film(isEnding ? "ZeridodozEnding.Film" : "ZeridodozStart.Film")
{
    public const string SceneName = "ZeridodozVideo";

    const string Evening = "#B9A9DC";

    public IslandFilm()
        : this(Record.IsZeridodozCompleted) { }

    static ZeridodozGameData Record => DataSystem.GetRecord<ZeridodozGameData>();

    protected override string Title => isEnding ? "ZeridodozEnding" : "ZeridodozStart";

    protected override string World => "Zeridodoz";

    protected override IEnumerable<Asset> Needs =>
        [
            .. base.Needs,
            Beach.Sheet,
            Flotsam.Sheet,
            Workshop.Sheet,
            Islanders.Rerorore,
            LostSock.Body,
            ZovoPuppet.Front,
            .. BinPuppets.All.Values,
        ];

    protected override void GoOn() => EnterWorld();

    protected override Story Tell()
    {
        var island = Record;
        if (isEnding)
            island.IsZeridodozEnd = true;
        else
            island.IsZeridOdozFirstTime = true;
        DataSystem.SaveRecord(island);
        return isEnding ? TellEnding() : TellBeginning();
    }

    Story TellBeginning()
    {
        PutBeach(heaps: 0);
        yield return Wait.For(Pull());
        yield return Wait.For(Say());
        var telling = Telling();
        string[] washedUp = ["old pot", "canister", "food tin", "paper bag", "jam jar"];
        yield return Wait.For(WashUp(washedUp, 700));
        yield return telling;
        telling = Telling();
        yield return Wait.For(WashUp(["water bottle", "box", .. Enumerable.Repeat("banana peel", 12)], 900));
        yield return telling;

        PutBeach(heaps: 6);
        var rerorore = PutActor(Islanders.Rerorore, 1240, 1090, 1.5f, "Rerorore");
        rerorore.FacesLeft = false;
        var news = PutThing(Flotsam.Any("newspaper").Picture, 1240, 830, 2.6f, 6);
        yield return Wait.For(Pull());
        Sway(news, 8, 0.5f);
        yield return Wait.For(Say());
        var pellix = PutPellix(420, 1120, 1.5f);
        pellix.Play("wave");
        yield return Wait.For(Say());
        Sound("paper-wings");
        Tweens.Of(news).Kill();
        news.JumpTo(Screen.Spot(1640, 960), 1.5f, 0.8f);
        rerorore.Play("cheer");
        yield return Wait.For(Say());
        var sock = PutActor(LostSock.Body, 860, 1110, 1.1f, "Vedoviz");
        sock.Play("pop");
        Sound("paper-pop-up");
        yield return Wait.For(Say());
        pellix.Play("surprise");
        yield return Wait.For(Say());

        PutBeach(heaps: 6);
        var bins = PutBins(1110);
        yield return Wait.For(Pull());
        bins.ForEach(bin => bin.Play("beg"));
        yield return Wait.For(Say());

        var zovo = PutZovo();
        yield return Wait.For(Pull());
        zovo.Play("glad");
        telling = Telling();
        yield return Wait.For(ShowToys(3));
        yield return telling;

        PutBeach(heaps: 6);
        pellix = PutPellix(960, 1150, 1.9f);
        PutActor(Islanders.Rerorore, 420, 1120, 1.2f, "Rerorore").FacesLeft = true;
        var bin = PutActor(BinPuppets.All[BinType.SnobbyRed], 1500, 1130, 1.2f);
        yield return Wait.For(Pull());
        pellix.Gaze = new Vector2(-1, 0);
        yield return Wait.For(Say());
        pellix.Gaze = default;
        pellix.Play("point");
        yield return Wait.For(Say());
        bin.Play("open");
        yield return Wait.For(Say());
    }

    Story TellEnding()
    {
        PutBeach(heaps: 0);
        var bin = PutActor(BinPuppets.All[BinType.SnobbyRed], 1180, 1110, 1.4f);
        var can = PutThing(Flotsam.Any("drink can").Picture, 480, 1090, 1.5f);
        yield return Wait.For(Pull());
        bin.Play("open");
        yield return can.JumpTo(Screen.Spot(1180, 700), 2, 1);
        Sound("munch");
        can.Destroy();
        bin.Play("idle");
        bin.Play("munch");
        yield return Wait.For(Say());
        var rerorore = PutActor(Islanders.Rerorore, 460, 1110, 1.5f, "Rerorore");
        rerorore.FacesLeft = true;
        rerorore.Play("cheer");
        yield return Wait.For(Say());

        var zovo = PutZovo();
        yield return Wait.For(Pull());
        zovo.Play("glad");
        var telling = Telling();
        yield return Wait.For(ShowToys(Workshop.Toys.Count));
        yield return telling;

        PutBeach(heaps: 0);
        var sock = PutActor(LostSock.Body, 760, 1110, 1.5f, "Vedoviz");
        var twin = PutActor(LostSock.Body, 1240, 1110, 1.5f);
        twin.FacesLeft = true;
        PutThing(Beach.Shoe, 1240, 1150);
        yield return Wait.For(Pull());
        sock.Play("bleh");
        twin.Play("bleh");
        yield return Wait.For(Say());
        Sound("whale-hum");
        var whale = PutThing(Beach.Whale, 2300, 700, 1.1f);
        whale.JumpTo(Screen.Spot(1560, 740), 0.6f, 2.2f, hops: 2);
        yield return Wait.For(Say());
        var pellix = PutPellix(1000, 1150, 1.6f);
        pellix.Play("cheer");
        yield return Wait.For(Say());

        PutBeach(heaps: 0, Evening);
        List<Actor> dancers = PutBins(1000);
        dancers.Add(PutActor(Islanders.Rerorore, 380, 1150, 1.2f, "Rerorore"));
        dancers.Add(PutPellix(960, 1170, 1.3f));
        dancers.Add(PutActor(LostSock.Body, 1450, 1160));
        yield return Wait.For(Pull());
        telling = Telling();
        Particles.Burst(ParticleKind.Confetti, Vector2.Zero);
        foreach (var dancer in dancers)
        {
            dancer.Play("cheer");
            yield return Wait.Seconds(0.15f);
        }
        yield return telling;
        yield return Wait.For(Say());
    }

    void PutBeach(int heaps, string light = "#FFFFFF")
    {
        NewPicture(Beach.Sky, light: light);
        foreach (var (i, (heap, place)) in Beach.Heaps.Index())
            Picture.Put("Heap", new SpriteRenderer(i < heaps ? heap : Beach.Green) { Colour = light }, place);
        Picture.Put("Sand", new SpriteRenderer(Beach.Ground) { Colour = light }, Beach.Corner);
    }

    List<Actor> PutBins(float y) =>
        [
            .. BinPuppets
                .All.Values.Skip(1)
                .Take(4)
                .Select((bin, i) => PutActor(bin, 420 + 360 * i, y + i % 2 * 30, 1.1f)),
        ];

    Actor PutZovo()
    {
        NewPicture(Workshop.Scenery);
        var (shelf, size) = ToyShelf.Hanging;
        Picture.Put("Shelf", new SpriteRenderer(Workshop.Shelf), shelf - new Vector2(Workshop.Away, 0)).Sized(size);
        var zovo = PutActor(ZovoPuppet.Front, 1180, 1090, 0.95f, "Zovo");
        zovo.Pin("body").Put("Display", new SpriteRenderer(Workshop.Dark) { Order = zovo.Order + 1 });
        return zovo;
    }

    // The sea brings one thing after the other.
    Story WashUp(IEnumerable<string> names, float y)
    {
        foreach (var (i, name) in names.Index())
        {
            Sound("splash-small");
            var thing = PutThing(Flotsam.Any(name).Picture, 2050, 500, 1.3f, i * 47 % 60 - 30);
            thing.JumpTo(Screen.Spot(260 + i * 397 % 1400, y + i * 61 % 150), 2.2f, 0.7f);
            yield return Wait.Seconds(0.2f);
        }
    }

    Story ShowToys(int count)
    {
        foreach (var (i, kind) in Workshop.Toys.Take(count).Index())
        {
            Sound("paper-pop-up");
            var toy = PutThing(kind, 1180, 980, 0.1f);
            var (stand, size) = ToyShelf.Stand(i);
            toy.ScaleTo(size, 0.6f);
            toy.JumpTo(stand - new Vector2(Workshop.Away, 0), 1.4f, 0.7f);
            yield return Wait.Seconds(0.4f);
        }
    }
}

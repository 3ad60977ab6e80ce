using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Animals.PandaTowerGame.PandaTowerAudioDB;

namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>A panda's lunch hangs high up. The child builds it a tower of blocks that have weight.</summary>
[Scene("GameDivAdo")]
public sealed partial class PandaTower() : InGame("DivAdo", new AudioDB<Sounds>())
{
    const string Hunger = "PANDA_HUNGRY";
    const int Hungers = 3;

    readonly Actor panda = new(PandaPuppet.Front) { Order = Grove.PandaOrder };
    readonly OrderedDictionary<BlockKind, Slot> shelf = [];
    readonly List<Block> blocks = [];
    readonly Springy again = new();
    readonly Dictionary<BlockKind, string> paints = [];
    int grade;
    TowerLevel tower = null!;
    Site site = null!;
    readonly List<StageObject> lanterns = [];
    readonly List<StageObject> cells = [];
    StageObject rack = null!;
    Glow glow = null!;
    Camera view = null!;
    Pile pile = null!;
    Canopy canopy = null!;
    Coach coach = null!;
    TrickSheet sheet = null!;
    StageObject target = null!;
    Toy tummy = null!;

    /// <summary>One tower is one question. What it asks for has no word.</summary>
    public override IEnumerable<Question> Taught => [new LevelQuestion("", 1, new Item("", null, null, null), [], [])];

    protected override bool ReportsItself => true;

    protected override IEnumerable<Asset> Needs => [Grove.Sheet, PandaPuppet.Front, GuidingPellix.AtStart];

    // Who stands where, back to front.
    protected override void Cast()
    {
        grade = DataSystemUtility.LoadGameData(OpenedAs).CurrentGrade;
        tower = TowerLevel.ForGrade(grade);
        site = new Site(tower);
        view = Put("Camera", new Camera());
        Put("Scenery", new SpriteRenderer(Grove.Scenery), Grove.Corner).With(Sparkling(Sounds.Take));
        PutBoard();
        canopy = Put("Canopy", new Canopy(site, () => coach.LeavesTouched()));
        pile = Put("Pile", new Pile(site)).With(new Sweep(FeltByFingers));
        glow = Put("Glow", new Glow(site));
        FillShelf();
        target = Put("Target", default(Vector2));
        Put("Start over", new SpriteRenderer(Grove.Arrow), Grove.Again)
            .With(again)
            .With(new Tappable { Tapped = { StartOver } });
        tummy = new Toy(Tickle);
        Put("Panda", panda.SpeaksAs("Panda"), Grove.Panda).Sized(1.25f).With(tummy);
        sheet = Put("Trick", new TrickSheet(), Grove.Trick);
        coach = new Coach(this);
        Guide.Add(Moment.Task, "TaskGoOn", () => pile.Blocks.Count > 0 && !IsStuck, isAlone: true);
        Guide.Add(Moment.Task, "TakeOut", () => IsStuck, isAlone: true);
        Guide.Add(Moment.Again, "TakeOut", () => IsStuck, isAlone: true);
        Guide.Add(Moment.Help, "HelpTakeOut", () => IsStuck, isAlone: true);
    }

    // What happens.
    protected override Story Play()
    {
        Sounds.Music.Play();
        TakeUpTower();
        yield return Enter();
        yield return canopy.ComeDown();
        yield return Wait.All(panda.Play("stretch"), Say(NextHunger()));
        canopy.Shake();
        StartRoutine(glow.Rise());
        if (!tower.IsLeafyAllOver)
            yield return Say(Sounds.LeavesHere);
        yield return Wait.For(PresentNew());
        foreach (var _ in Questions)
            yield return Wait.For(Build());
        yield return Wait.For(KnockDown());
        Finish(isStageEmpty: true);
    }

    // At each visit it asks in other words.
    static Sounds NextHunger()
    {
        var turn = Math.Clamp(Settings.GetInt(Hunger), 1, Hungers);
        Settings.SetInt(Hunger, turn % Hungers + 1);
        return Sounds.Hungry.FromTake(turn - 1);
    }

    protected override Story Introduce()
    {
        yield return ShowFuePellix(Sounds.Introduction);
        UpdateFueStatus();
    }

    // Nobody is told that a tower that fell is a mistake, but the report counts how often it was begun anew.
    void Report()
    {
        var isByChild = Share(AskedNow!) is not < 1;
        var key = $"P1_{OpenedAs}_L{grade}";
        JsonParser.SaveCustomPedagogyFields($"{key}_Trial", Misses + 1);
        JsonParser.SaveCustomPedagogyFields($"{key}_Score", Misses == 0 && isByChild ? 1 : 0);
        Records.Add(grade);
    }

    void PutBoard()
    {
        var width = tower.Width * site.Cell + 0.8f;
        var board = Put(
            "Board",
            new SpriteRenderer(Grove.BoardEnd) { Size = new Vector2(width, 0.43f), Order = 2 },
            Grove.Board
        );
        board.Object.Add(new BoxCollider(width, 0.4f) { Offset = new Vector2(0, -0.2f) });
        board.Object.Add(new Body(BodyKind.Fixed) { Friction = 0.8f });
        // What falls off the board comes to lie on the grass, and nothing leaves the stage.
        Put("Grass", new BoxCollider(40, 1), Screen.Spot(960, 1200)).Object.Add(new Body(BodyKind.Fixed));
        foreach (var side in (int[])[-60, Screen.Width + 60])
            Put("Wall", new BoxCollider(1, 60), Screen.Spot(side, 600)).Object.Add(new Body(BodyKind.Fixed));
        for (var column = 0; column < tower.Width; column++)
        for (var row = 0; row < tower.Height; row++)
            cells.Add(
                Put("Cell", new SpriteRenderer(Grove.Field) { Order = 1 }, site.MiddleOf(column, row))
                    .Sized(site.Cell)
                    .Object
            );
        foreach (var (column, row) in tower.Lanterns)
        {
            var lantern = Put("Lantern", new SpriteRenderer(Grove.Lantern) { Order = 3 }, site.MiddleOf(column, row))
                .Sized(site.Cell);
            lantern
                .With(new CircleCollider(0.4f))
                .With(new Body(BodyKind.Fixed))
                .With(new Toy(() => Sounds.Blink.Play()));
            lanterns.Add(lantern.Object);
        }
    }

    void FillShelf()
    {
        var papers = Grove.Paints(tower.Pattern);
        var rows = Slot.Rows(tower.Stock.Count);
        // A low one stands on the grass, too.
        var place = Grove.Shelf - new Vector2(0, (3 - rows) * Grove.ShelfRow);
        rack = Put("Shelves", new SpriteRenderer(Grove.Shelves[rows - 2]) { Order = Grove.ShelfOrder }, place).Object;
        foreach (var (number, (kind, count)) in tower.Stock.Index())
        {
            // Two halves wear the same paper.
            paints[kind] =
                kind.Partner is { } half && paints.TryGetValue(half, out var paint)
                    ? paint
                    : papers[paints.Count % papers.Count];
            var slot = shelf[kind] = Put($"{kind} slot", new Slot(number, place));
            for (var i = 0; i < count; i++)
                blocks.Add(
                    Put(
                        $"{kind}",
                        new Block(kind, paints[kind], site, pile, slot)
                        {
                            Refused = (_, place) => coach.Refused(place),
                            Taken = () => coach.Taken(),
                            Chosen = Choose,
                            Dropped = place => coach.Dropped(place),
                        }
                    )
                );
        }
    }

    // A finger that carries a block goes by the others unfelt.
    IEnumerable<ISwept> FeltByFingers() =>
        blocks.Exists(block => block.State == BlockState.Held) ? []
        : ball == null ? pile.Blocks
        : [.. pile.Blocks, ball];

    // Whoever is in the way of a block.
    void SwingLanterns(Placed place)
    {
        foreach (var (lantern, cell) in lanterns.Zip(tower.Lanterns))
            if (place.Cells.Any(each => (each.Column / Placed.Halves, each.Row / Placed.Halves) == cell))
                lantern.Need<Springy>().Nudge(260);
        Sounds.Blink.Play();
    }

    // The shelf makes room for a climb, with all that is on it.
    Beat SlideShelf(int way)
    {
        Sounds.ShelfSlides.Play();
        var beside = new Vector2(Grove.BesideStage, 0);
        return Wait.All([
            .. shelf
                .Values.Select(slot => slot.Object)
                .Append(rack)
                .Select(thing => thing.MoveBy(way * beside, 0.5f).Eased(Ease.InOutSine)),
            // One may have come home since the shelf left.
            .. blocks
                .FindAll(block => block.State == BlockState.OnShelf)
                .Select(block => block.MoveTo(way > 0 ? block.Home + beside : block.Home, 0.5f).Eased(Ease.InOutSine)),
        ]);
    }

    // The panda has eyes only for its tower.
    protected override void Update()
    {
        if (DevKeys.WasPressed(Key.A))
            blocks.ForEach(block => block.Wobble());
        var block = blocks.Find(block => block.State is BlockState.Held or BlockState.Falling);
        panda.LookAt(
            block?.Object.Position.AsVector2() ?? site.Corner + new Vector2(tower.Width, 2 * tower.Height) * site.Half
        );
    }

    void Tickle()
    {
        tickles++;
        Sounds.Sniff.Play();
        panda.Play("oops");
    }
}

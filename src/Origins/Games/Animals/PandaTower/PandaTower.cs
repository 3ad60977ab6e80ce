using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Animals.PandaTowerGame.PandaTowerAudioDB;

namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>A panda's lunch hangs high up. The child builds it a tower of blocks that have weight.</summary>
[Scene("GameDivAdo")]
public sealed partial class PandaTower() : InGame("DivAdo", new AudioDB<Sounds>(), table: null)
{
    readonly Actor panda = new(PandaPuppet.Front) { Order = Grove.PandaOrder };
    readonly OrderedDictionary<BlockKind, Slot> shelf = [];
    readonly List<Block> blocks = [];
    readonly Springy again = new();
    int grade;
    TowerLevel tower = null!;
    Site site = null!;
    Camera view = null!;
    Pile pile = null!;
    Canopy canopy = null!;
    Coach coach = null!;
    TrickSheet sheet = null!;
    StageObject target = null!;

    /// <summary>One tower is one question. What it asks for has no word.</summary>
    public override IEnumerable<Question> Taught => [new LevelQuestion("", 1, new Item("", null, null, null), [], [])];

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
        pile = Put("Pile", new Pile(tower));
        FillShelf();
        target = Put("Target", default(Vector2));
        Put("Start over", new SpriteRenderer(Grove.Arrow), Grove.Again)
            .With(again)
            .With(new Tappable { Tapped = { StartOver } });
        Put("Panda", panda.SpeaksAs("Panda"), Grove.Panda).Sized(1.25f).With(new Toy(Tickle));
        sheet = Put("Trick", new TrickSheet(), Grove.Trick);
        coach = new Coach(this);
    }

    // What happens.
    protected override Story Play()
    {
        Sounds.Music.Play();
        yield return Enter();
        yield return canopy.ComeDown();
        yield return Wait.All(panda.Play("stretch"), Say(Sounds.Hungry));
        if (!tower.IsLeafyAllOver)
        {
            canopy.Shake();
            yield return Say(Sounds.LeavesHere);
        }
        yield return Wait.For(PresentNew());
        foreach (var _ in Questions)
            yield return Wait.For(Build());
        Report();
        Complete();
        yield return Wait.For(KnockDown());
        Finish();
    }

    protected override Story Introduce()
    {
        yield return ShowFuePellix(Sounds.Introduction);
        UpdateFueStatus();
    }

    // A tower that fell is no mistake, but the report counts how often it was begun anew.
    void Report()
    {
        var key = $"P{Constants.USER_CHILD_PROFILE_INDEX}_{OpenedAs}_L{grade}";
        JsonParser.SaveCustomPedagogyFields($"{key}_Trial", coach.Falls + 1);
        JsonParser.SaveCustomPedagogyFields($"{key}_Score", coach.Falls == 0 ? 1 : 0);
        Records.Add(grade, isWon: true);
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
        // What falls off the board comes to lie on the grass.
        Put("Grass", new BoxCollider(40, 1), Screen.Spot(960, 1200)).Object.Add(new Body(BodyKind.Fixed));
        for (var column = 0; column <= tower.Width; column++)
        for (var row = 1; row <= tower.Height; row++)
            Put("Peg", new SpriteRenderer(Grove.Peg) { Order = 1 }, site.Corner + new Vector2(column, row) * site.Cell);
        foreach (var (column, row) in tower.Lanterns)
        {
            var lantern = Put("Lantern", new SpriteRenderer(Grove.Lantern) { Order = 3 }, site.MiddleOf(column, row))
                .Sized(site.Cell);
            lantern
                .With(new CircleCollider(0.4f))
                .With(new Body(BodyKind.Fixed))
                .With(new Toy(() => Sounds.Blink.Play()));
        }
    }

    void FillShelf()
    {
        var paints = Grove.Paints(tower.Pattern);
        var rows = Slot.Rows(tower.Stock.Count);
        // A low one stands on the grass, too.
        var place = Grove.Shelf - new Vector2(0, (3 - rows) * Grove.ShelfRow);
        Put("Shelves", new SpriteRenderer(Grove.Shelves[rows - 2]) { Order = Grove.ShelfOrder }, place);
        Dictionary<BlockKind, string> worn = [];
        foreach (var (number, (kind, count)) in tower.Stock.Index())
        {
            // Two halves wear the same paper.
            worn[kind] =
                kind.Partner is { } half && worn.TryGetValue(half, out var paint)
                    ? paint
                    : paints[worn.Count % paints.Count];
            var slot = shelf[kind] = Put($"{kind} slot", new Slot(number, place));
            for (var i = 0; i < count; i++)
                blocks.Add(
                    Put(
                        $"{kind}",
                        new Block(kind, worn[kind], site, pile, slot)
                        {
                            Refused = (_, place) => coach.Refused(place),
                            Dropped = place => coach.Dropped(place),
                        }
                    )
                );
        }
    }

    // The panda has eyes only for its tower.
    protected override void Update()
    {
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

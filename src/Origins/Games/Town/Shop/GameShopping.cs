using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Town.Shop.ShopSounds;

namespace Corvanta.Games.Town.Shop;

/// <summary>
/// The child and the dog Zode come in from the street, fill a cart by their list, slide all of it through the scanner, pay,
/// and carry it home.
/// </summary>
[Scene("GameShopping_UK", true)]
[Scene("GameShopping_USA", false)]
public sealed partial class GameShopping(bool isBritish)
    : InGame("Shopping", new AudioDB<Sounds>(table: "ShoppingGame.AudioManager.SFX"))
{
    static readonly AudioDB<ShopLines> lines = new(table: "ShoppingGame.AudioManager.ScaffoldingsS");
    static readonly AudioDB<PellixLines> pellixLines = new(table: "ShoppingGame.AudioManager.PellixDialogues");
    static readonly SoundTable hello = SoundTable.Named("ShoppingGame.AudioManager.IntroDialouges");
    static readonly SoundTable goodbye = SoundTable.Named("ShoppingGame.AudioManager.OutroDialouges");
    static readonly SoundTable listIntro = SoundTable.Named("ShoppingGame.AudioManager.ListIntro");
    static readonly SoundTable wallet = SoundTable.Named("ShoppingGame.AudioManager.ShoppingIntro");
    static readonly SoundTable tooMuch = SoundTable.Named("ShoppingGame.AudioManager.BeyondBudget");
    static readonly SoundTable names = SoundTable.Named("ShoppingGame.AudioManager.Items");
    static readonly SoundTable numbers = SoundTable.Named("ShoppingGame.AudioManager.Prices");

    readonly Currency currency = isBritish ? Currency.Pounds : Currency.Dollars;
    readonly Camera view = new();
    readonly SoundSource voice = new();
    readonly PiecedVoice prices = new(names, numbers);
    readonly List<ShopLines> spoken = [];
    readonly Actor zode = new(ShopPuppets.Zode) { HasShadow = false };
    readonly Actor keeper = new(ShopPuppets.Verud) { Order = ShopScenery.BehindCounter, HasShadow = false };
    readonly Actor trunk = new(Trunk.Puppet) { Order = ShopScenery.InCart, HasShadow = false };
    ShoppingLevel level = null!;
    Cart cart = null!;
    int grade;
    ShopLines? asked;
    double askedAt;

    /// <summary>For tests: what was in the wallet, in pounds or dollars.</summary>
    internal decimal Budget => level.Budget / (decimal)Amount.One;

    public override IEnumerable<Question> Taught =>
        [new LevelQuestion("ShoppingList", 1, new Item("shopping list", null, null, null), [], [])];

    protected override string GuidedAs => "GameShopping";

    protected override IEnumerable<Asset> Needs =>
        [
            ShopScenery.Sheet,
            GoodsPaper.Sheet,
            TillPaper.Sheet,
            CabinetPaper.Sheet,
            StreetPaper.Sheet,
            ShopPuppets.Zode,
            ShopPuppets.Verud,
            GuidingPellix.AtStart,
            currency.Sheet,
            lines,
            pellixLines,
            hello,
            goodbye,
            listIntro,
            wallet,
            tooMuch,
            names,
            numbers,
        ];

    // Who stands where, back to front.
    protected override void Cast()
    {
        var record = DataSystemUtility.LoadGameData(OpenedAs);
        grade = record.CurrentGrade;
        // A cart that was filled when there was only one list belongs to that.
        var visits = Keep("Visits", () => HasBegun ? "0" : $"{record.GetGradeDataForCurrentGradeIndex().Completed}");
        level = ShoppingLevel.Of(
            isBritish ? "ShoppingGameCurriculum_UK" : "ShoppingGameCurriculum_US",
            grade,
            int.Parse(visits)
        );
        cart = new(level);
        Put("Camera", view, StreetPaper.View).Object.Tag = Camera.MainTag;
        Put("Lines", new AudioHandler(lines));
        Put("Pellix's lines", new AudioHandler(pellixLines));
        Put("Prices", prices);
        Object.Add(voice);
        // Whatever stands on the shelves may be for him.
        Put("Zode", zode.SpeaksAs("Zode")).With(new Toy(Bark));
        PutShelves();
        PutCheckout();
        PutStreet();
        Put("Shopkeeper", keeper.SpeaksAs("Verud")).With(new Toy(Toot));
        keeper.Pin("head").Put("Trunk", trunk, Trunk.Root);
        foreach (var actor in isBritish ? (Actor[])[zode, keeper] : [])
            actor.Wear(ShopPuppets.InLondon);
        StandAtWindow();
    }

    // What happens.
    protected override Story Play()
    {
        (Hand.Speaks, Guide.IsHeldBack) = (false, true);
        ShowWhatIsLeft();
        TakeUpCart();
        Sounds.Music.Play();
        yield return Enter();
        foreach (var _ in Questions)
        {
            if (inCart.Count == 0)
            {
                yield return ShowFuePellix(PellixLines.LetsGoShopping);
                yield return Wait.For(Greet());
                yield return Wait.For(Prepare());
            }
            Guide.IsHeldBack = false;
            if (!inCart.Exists(IsScanned))
                yield return Wait.For(FillCart());
            CompleteStep(1);
            yield return Wait.For(GoToTill());
            yield return Wait.For(Scan());
            CompleteStep(2);
            yield return Wait.For(Pay());
        }
        UpdateFueStatus();
        yield return Wait.For(TakeBag());
        yield return Wait.For(SayGoodbye());
        Finish();
    }

    // At the shelves prices are compared, and at the till money is counted.
    protected override float TimeToThink => !Guide.IsHeldBack || money.Count > 0 ? Patience.Reading : Patience.Thinking;

    // With the bill paid, it is answered.
    protected override string StepOf(LevelQuestion question) => "3";

    // One after the other: a price that is being said gives way, and so does the line before.
    Beat Speak(ShopLines line)
    {
        spoken.Add(line);
        prices.Hush();
        voice.Stop();
        return Say(line);
    }

    // At the till the dog says what there is to do. Who waits long or comes back hears it once more.
    Beat AskFor(ShopLines line)
    {
        (asked, askedAt) = (line, Clock.Time);
        return Speak(line);
    }

    protected override Beat? ShowTask() =>
        asked is { } line && Clock.Time >= askedAt + Patience.BetweenReminders ? AskFor(line) : null;

    // Advice that was heard twice is not needed a third time.
    Beat Advise(ShopLines line) => spoken.Count(each => each == line) < 2 ? Speak(line) : Wait.Frame;

    IEnumerable<string> NameAndPrice(Ware ware) => [ware.Kind, .. currency.Spoken(ware.Price)];

    // Who has just heard what it is called only asks for its price.
    void SayPrice(Ware ware) =>
        prices.SayNext(prices.HasJustSaid(ware.Kind) ? currency.Spoken(ware.Price) : NameAndPrice(ware));

    // What belongs to the story waits for what the child has touched.
    Story SayOneOf(SoundTable table)
    {
        yield return Wait.While(() => Ducking.IsAnyoneHeard() || prices.HasMoreToSay);
        yield return voice.Play(Chance.Pick(table.Entries));
    }

    static void CompleteStep(int number) => ReportStep($"{number}");
}

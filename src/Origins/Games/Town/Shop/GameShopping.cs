using Sounds = Corvanta.Games.Town.Shop.ShopSounds;

namespace Corvanta.Games.Town.Shop;

/// <summary>The child and the dog Zode fill a cart by their list, slide all of it through the scanner, and pay.</summary>
[Scene("GameShopping_UK", true)]
[Scene("GameShopping_USA", false)]
public sealed partial class GameShopping(bool isBritish)
    : InGame("Shopping", new AudioDB<Sounds>(table: "ShoppingGame.AudioManager.SFX"), table: null)
{
    static readonly AudioDB<ShopLines> lines = new(table: "ShoppingGame.AudioManager.ScaffoldingsS");
    static readonly SoundTable hello = SoundTable.Named("ShoppingGame.AudioManager.IntroDialouges");
    static readonly SoundTable goodbye = SoundTable.Named("ShoppingGame.AudioManager.OutroDialouges");
    static readonly SoundTable wallet = SoundTable.Named("ShoppingGame.AudioManager.ShoppingIntro");
    static readonly SoundTable tooMuch = SoundTable.Named("ShoppingGame.AudioManager.BeyondBudget");

    readonly Currency currency = isBritish ? Currency.Pounds : Currency.Dollars;
    readonly Camera view = new();
    readonly SoundSource voice = new();
    readonly Actor zode = new(ShopPuppets.Zode) { Order = ShopScenery.InCart, HasShadow = false };
    readonly Actor keeper = new(ShopPuppets.Verud) { HasShadow = false };
    PriceVoice prices = null!;
    ShoppingLevel level = null!;
    Cart cart = null!;

    public override IEnumerable<Question> Taught =>
        [new LevelQuestion("ShoppingList", 1, new Item("shopping list", null, null, null), [], [])];

    protected override string GuidedAs => "GameShopping";

    protected override IEnumerable<Asset> Needs =>
        [
            ShopScenery.Sheet,
            ShopScenery.GoodsSheet,
            ShopPuppets.Zode,
            ShopPuppets.Verud,
            currency.Sheet,
            lines,
            hello,
            goodbye,
            wallet,
            tooMuch,
            .. PriceVoice.Needs,
        ];

    // Who stands where, back to front.
    protected override void Cast()
    {
        level = ShoppingLevel.Of(isBritish ? "ShoppingGameCurriculum_UK" : "ShoppingGameCurriculum_US", Grade);
        cart = new(level);
        Put("Camera", view).Object.Tag = Camera.MainTag;
        Put("Lines", new AudioHandler(lines));
        prices = Put("Prices", new PriceVoice(currency));
        Object.Add(voice);
        zode.SpeaksAs("Zode");
        keeper.SpeaksAs("Verud");
        PutShelves();
        PutCheckout();
    }

    // What happens.
    protected override Story Play()
    {
        Hand.Speaks = false;
        Sounds.Music.Play();
        yield return Enter();
        foreach (var _ in Questions)
        {
            yield return Wait.For(Prepare());
            yield return Wait.For(FillCart());
            CompleteStep(1);
            yield return Wait.For(GoToTill());
            yield return Wait.For(Scan());
            CompleteStep(2);
            yield return Wait.For(Pay());
            CompleteStep(3);
        }
        Complete();
        UpdateFueStatus();
        yield return Wait.For(SayGoodbye());
        Finish();
    }

    // One after the other: a price that is being said gives way, and so does the line before.
    Beat Speak(ShopLines line)
    {
        prices.Hush();
        return Say(line);
    }

    static void CompleteStep(int number) =>
        AnalyticsSystemManager.LogAnalyticsPropertiesGameStepCompleted?.Invoke($"{number}");
}

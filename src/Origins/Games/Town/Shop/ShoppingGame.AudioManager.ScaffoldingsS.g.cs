namespace Corvanta.Games.Town.Shop;

/// <summary>What the dog Zode says on the way through the shop.</summary>
public enum ShopLines
{
    // Filled in by authoring/lines/make.
    MoneyLeft = 0,
    NowScan = 1,
    ThisIsTheScanner = 2,
    WorthTooMuch = 3,
    TakeTheWigglyOne = 8,
    FancyPaper = 15,
    SameButLess = 16,
    FunnyShape = 18,
    AllTogether = 19,
    OurMoney = 26,
    NotOnTheList = 27,
    OneTooMany = 28,
    ThisMuchLeft = 29,
    CartCosts = 31,
    WeGetBack = 33,
    BackToTheShelf = 35,
    SeeTheShiningOne = 36,
    TheyHoppedIn = 37,
    TwoPrices = 38,
    FancyOutside = 39,
    BumpyIsFine = 40,
    TodaysPrices = 42,
    AnotherShelf = 43,
    FarAndNear = 45,
    GrownNearby = 46,
    StarryCostsMore = 47,
    BigGivesMore = 48,
    NotForDogs = 49,
    NowPay = 50,
    TakeTheBag = 51,
}

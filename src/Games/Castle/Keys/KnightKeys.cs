using Sounds = Corvanta.Games.Castle.KeysGame.NakedKnightAudioDB;

namespace Corvanta.Games.Castle.KeysGame;

public enum Skin
{
    Castle,
    Pirate,
}

/// <summary>
/// A hero stands there in his pyjamas: his things are locked into three chests. The child mends a key for each, until he
/// is dressed and rolls away.
/// </summary>
[Scene("Knight Keys", Skin.Castle)]
[Scene("Pirate Keys", Skin.Pirate)]
[NeedsLesson]
public sealed partial class KnightKeys(Skin skin)
    : MiniGame(new AudioDB<Sounds>(), skin == Skin.Castle ? Colour.Plum : Colour.Coral)
{
    const int InFrontOfDark = 26;

    static readonly Lair[] lairs = [new Cellar(), new Island()];
    static readonly Sounds[] greetings = [Sounds.dialog1, Sounds.intro1, Sounds.intro2];
    static readonly Sounds[] replies = [Sounds.dialog2, Sounds.lockedChest2, Sounds.lockedChest3];
    static readonly Sounds[] cracks = [Sounds.keyBroke1, Sounds.keyBroke2, Sounds.keyBroke3];
    static readonly Sounds[] thanks = [Sounds.dialog3, Sounds.clothing2, Sounds.clothing3];

    readonly Lair lair = lairs[(int)skin];
    readonly LetterColours colours = new();
    readonly DarkBackground dark = new(order: 25);
    readonly List<Chest> chests = [];
    List<int> armour = [0, 1, 2];
    Hero hero = null!;
    Chest? chosen;
    bool isChoosing;

    public override IEnumerable<Question> Taught => base.Taught.Take(lair.Chests.Length);

    protected override string Mechanic => "drag";

    protected override float TimeToThink => Patience.Reading;

    // Who only practises cannot put a piece into the wrong place.
    bool IsPractice => Lesson.Game.GameFunction.Equals("P");

    protected override float? Share(Question question) => IsPractice ? null : ShareOf(PartsOf(question).Count);

    protected override IEnumerable<Asset> Needs => [lair.Sheet, lair.Hero];

    protected override void Cast()
    {
        Put("Room", new SpriteRenderer(lair.Room), Lair.Corner).With(Sparkling(Sounds.keyTap));
        hero = Put("Hero", new Hero(lair.Hero), lair.HeroStand.Place).Sized(lair.HeroStand.Size);
        hero.Touched += Tickle;
        Put("Front", new SpriteRenderer(lair.Front) { Order = 23 }, Lair.Corner);
        Put("Dark", dark);
    }

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        // There are three chests, however many questions came.
        var signs = Draw(() => GameUtils.ShuffleList(lair.Signs));
        foreach (var (i, (place, size)) in lair.Chests.Index())
        {
            var chest = new Chest(lair, lesson.Questions[i % lesson.Questions.Count], signs[i], order: 4 * i + 1);
            chests.Add(Put($"Chest {i}", chest, place).Sized(size));
            chest.Touched += Choose;
        }
        armour = Draw(() => GameUtils.ShuffleList(armour));
        for (var worn = 0; HasDone(Wearing(worn)); worn++)
        {
            ChestOf(worn)!.Unlock();
            hero.PutOn(HeroPuppet.Armour[armour[worn]]);
        }
    }

    protected override Story Play()
    {
        Sounds.BGM.Play();
        hero.Play("shiver");
        yield return Enter();
        var opened = chests.Count(chest => chest.IsOpen);
        if (opened > 0)
            StartRoutine(Thank(opened - 1));
        else if (!HasBegun)
            using (InputController.Disabled)
                yield return Wait.For(Greet());

        for (; opened < chests.Count; opened++)
        {
            // The key may be mended already, and he still in his pyjamas. One question may open all three.
            if (opened == Bookmark.Answered.Count)
            {
                yield return Wait.For(ChooseChest());
                Begin(chosen!.Question);
                yield return Wait.For(MendKey(chosen, opened));
                if (opened == 0)
                    Analytics.RecordTapsForScreen1();
            }
            yield return Wait.For(TakeArmour(ChestOf(opened)!, opened));
        }

        Complete();
        yield return Wait.For(RollAway());
        Finish();
    }

    Story Greet()
    {
        hero.Play("embarrassed");
        yield return Sounds.knightEmbarrassed1.Play();
        yield return Sounds.knightEmbarrassed2.Play();
        hero.Play("talk");
        Say(greetings.Random());
        Sounds.lightBeam.Play();
        foreach (var chest in chests)
        {
            chest.Hop();
            yield return Wait.Seconds(0.18f);
        }
    }

    static string Choosing(int number) => $"Chest {number}";

    /// <summary>Which one the child has opened as this one, from 0, or is about to open.</summary>
    Chest? ChestOf(int number) => chests.Find(chest => chest.Object.Name == Recall(Choosing(number)));

    // The guide knows only keys; until there is one, he speaks for himself.
    Story ChooseChest()
    {
        chosen = ChestOf(Bookmark.Answered.Count);
        if (chosen != null)
            yield break;
        (isChoosing, Guide.IsHeldBack) = (true, true);
        foreach (var chest in chests)
        {
            chest.Shines = true;
            chest.Role = chest.IsOpen ? CueRole.Toy : CueRole.Wanted;
        }
        NameTask(AskForChest);
        yield return Offer(Wait.Until(() => chosen != null), () => Hand.Tap(chests.Find(chest => !chest.IsOpen)!));
        (isChoosing, Guide.IsHeldBack) = (false, false);
        foreach (var chest in chests)
        {
            chest.Shines = false;
            chest.Role = CueRole.Toy;
        }
    }

    void Choose(Chest chest)
    {
        Sounds.chestTap.Play();
        chest.Hop();
        // Who has only just missed a piece of the next key hears no other word.
        if (chest.IsOpen && AskedNow == null)
            chest.Question.Wanted.Audio.PlayAside();
        if (!isChoosing || chest.IsOpen)
            return;
        FallSilent();
        isChoosing = false;
        chosen = chest;
        Note(Choosing(Bookmark.Answered.Count), chest.Object.Name);
    }

    void Tickle()
    {
        hero.Play("tickled");
        if (isChoosing && !Ducking.IsAnyoneHeard())
            Say(replies.Random());
        else
            Sounds.keyTap.Play();
    }

    Beat AskForChest()
    {
        hero.Play("talk");
        return Say(replies[Chance.Range(1, replies.Length)]);
    }

    protected override Beat? Stir()
    {
        if (isChoosing)
            StartRoutine(HopChests());
        return base.Stir();
    }

    Story HopChests()
    {
        foreach (var chest in chests.Where(chest => isChoosing && !chest.IsOpen))
        {
            Sounds.ChestScaleUp.Play();
            chest.Hop();
            yield return Wait.Seconds(0.4f);
        }
    }

    // A word with a capital has only one.
    List<Item> PartsOf(Question question) =>
        question.Parts is [] ? [question.Wanted]
        : Lesson.Game.LetterCase.Equals("T") ? [question.Parts[0], .. question.Parts.Skip(1).Select(InSmallLetters)]
        : [.. question.Parts];

    static Item InSmallLetters(Item part) => new(part.Text.ToLowerInvariant(), part.Audio, part.Image, part.Colors);
}

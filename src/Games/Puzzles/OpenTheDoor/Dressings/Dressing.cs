using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>What one look of the game shows, and what happens there in its own way.</summary>
abstract class Dressing
{
    public const int StoneOrder = 20;
    public const int HostOrder = 60;

    public abstract string Paper { get; }

    public abstract Sheet Sheet { get; }

    /// <summary>Who explains the game, and stays beside the slate.</summary>
    public abstract Actor Host { get; }

    public virtual Vector2 HostPlace => Screen.Spot(235, 1150);

    /// <summary>A line that waits for its moment.</summary>
    public event Action<Sounds>? Speaks;

    public virtual float HostSize => 1.2f;

    /// <summary>A stone, a lock or a ball that waits.</summary>
    public abstract Sprite Asleep { get; }

    public abstract Sprite Awake { get; }

    /// <summary>Of the slate, as it comes.</summary>
    public virtual Sounds Arrival => Sounds.SFX_GestureRuneUp;

    /// <summary>Where a chosen stone comes close, and turns into the slate. Elsewhere the slate just comes up.</summary>
    public virtual Vector2? CloseUp => null;

    /// <summary>The child can write in the colour that it likes.</summary>
    public virtual bool HasCrayons => false;

    /// <summary>Is said before the second stone is chosen.</summary>
    public virtual Sounds? Reminder => null;

    /// <summary>Back to front, behind all that the game itself puts there.</summary>
    public abstract void Furnish(StageObject stage);

    /// <summary>From the left to the right, or in the order of its look. The angle is in degrees.</summary>
    public abstract (Vector2 At, float Angle) PlaceOf(int stone, int count);

    /// <summary>In front of the dark, or back among the scenery.</summary>
    public virtual void Raise(int order) => Host.Order = order;

    /// <summary>What else is on a stone that sleeps.</summary>
    public virtual void Dress(Stone stone) { }

    /// <summary>Before the host says hello.</summary>
    public virtual Story Arrive()
    {
        yield break;
    }

    /// <summary>Its motion meanwhile.</summary>
    public virtual string Greeting => "wave";

    /// <summary>The host says what to do, and the guide need not.</summary>
    public virtual bool InvitesToTap => true;

    /// <summary>The child has already chosen the next stone, and waits for no jokes.</summary>
    public bool IsHurried { get; set; }

    /// <summary>Of the letters on cards and stones.</summary>
    public LetterColours Colours { get; } = new();

    /// <summary>The oldest children see only the picture of what they write.</summary>
    public bool IsFromPicture { get; set; }

    public abstract Clue ClueFor(Question question, List<Step> steps);

    /// <summary>How it is to be written, said the first time.</summary>
    public abstract Sounds Instruction(Question question);

    /// <summary>Said the first time that this goes wrong. After one miss there is a letter to trace, after two there are dots.</summary>
    public virtual Sounds? Correction(Reading reading, string wanted, int misses) =>
        misses switch
        {
            1 => Sounds.Dialogue_WordWritingScaffolding,
            2 => Sounds.Dialogue_WrongScaffolding,
            _ => null,
        };

    public virtual bool ShowsText(Question question) => question.Wanted.Image == null;

    /// <summary>One more letter is written, in this colour.</summary>
    /// <param name="left">So many are still to come, in all words.</param>
    public virtual void Receive(Rgba ink, int left) { }

    /// <summary>It was written, and its stone is awake.</summary>
    public virtual Story SetFree(Stone stone)
    {
        yield break;
    }

    /// <summary>All are awake: the door opens.</summary>
    public abstract Story Celebrate(IReadOnlyList<Stone> stones);

    /// <summary>What the child can still play with, once the door is open.</summary>
    public virtual IReadOnlyList<IPlaced> PlayOn(IReadOnlyList<Stone> stones) => [Host, .. stones];

    /// <summary>Somebody touches the door, which is still shut.</summary>
    public abstract void Rattle();

    public virtual void Tickle()
    {
        Host.Play("hop");
        Speak(Sounds.Dialogue_TabletsHelp);
    }

    protected void Speak(Sounds line) => Speaks?.Invoke(line);
}

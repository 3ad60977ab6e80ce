using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>Beside the slate: what is to be written. Touched, it says so.</summary>
abstract class Clue(Question question) : InteractableObject
{
    protected const int Order = Slate.Order + 2;
    protected const float Swell = 1.1f;

    /// <summary>From the middle of the slate to that of a single card.</summary>
    protected static readonly Vector2 Corner = new(-4.75f, 1.35f);

    protected Question Question => question;

    /// <summary>It is there before a word is said about it.</summary>
    public virtual Story Appear()
    {
        yield break;
    }

    /// <summary>The word, letter or number is heard, and its picture swells.</summary>
    public virtual Story Say()
    {
        Object.ScaleBy(Swell, 0.2f).ThereAndBack();
        yield return Wait.Seconds(question.Wanted.Audio.PlayCurriculum());
    }

    /// <summary>So often it says so by itself, until the child begins to write.</summary>
    public virtual int Hearings => 1;

    /// <summary>It shows as many things as the number says.</summary>
    public virtual bool IsCounted => false;

    /// <summary>Look once more.</summary>
    public virtual void Invite() => Object.ScaleBy(Swell, 0.2f).ThereAndBack();

    /// <summary>This step comes next.</summary>
    public virtual void Mark(int step) { }

    /// <summary>This step is written; where its letter belongs, if it has a place of its own.</summary>
    public virtual Vector2? PlaceOf(int step) => null;

    public virtual void Fill(int step) { }

    /// <summary>After the last step.</summary>
    public virtual Story Finish()
    {
        yield break;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
    }

    protected override void OnStartPointerDown()
    {
        Sounds.SFX_Tap.Play();
        StartRoutine(Say());
    }
}

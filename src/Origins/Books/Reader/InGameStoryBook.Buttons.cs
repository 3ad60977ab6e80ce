using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;

namespace Corvanta.Zadarid.StoryBooks;

// The buttons around the book, and the choice on its cover.
public sealed partial class InGameStoryBook
{
    const float ArrowsAbove = 600;

    readonly Canvas canvas = new() { Order = PlayedGame.ButtonsOrder };
    readonly List<Image> dots = [];
    Button world = null!;
    Button left = null!;
    Button right = null!;
    Button repeat = null!;
    Button readItToMe = null!;
    Button iCanRead = null!;
    Cue? hint;
    bool isSilent;

    void PutButtons()
    {
        Object.Put("Buttons", canvas);
        world = canvas.PutRoundButton(Sign.Home, Canvas.Spot(104, 108), radius: 62);
        world.TakesEscape = true;
        left = Put(Sign.Back, 78, ArrowsAbove, Colour.Teal, () => book.Turn(-1));
        right = Put(Sign.Next, 1842, ArrowsAbove, Colour.Coral, () => book.Turn(1));
        repeat = Put(Sign.Again, 1842, 1090, Colour.Moss, () => Begin(pageCounter == 0 ? Enable_object() : ReadPage()));
        readItToMe = Put(ReaderScenery.Listen, 310, 640, Colour.Plum, () => Choose("ReadItToMe", isSilent: false), 130);
        iCanRead = Put(ReaderScenery.Look, 1610, 640, Colour.Moss, () => Choose("ICanRead", isSilent: true), 130);
        for (var page = 0; page < story.Pages.Count; page++)
            dots.Add(
                canvas.PutPicture(
                    "Dot",
                    ReaderScenery.There,
                    at: Canvas.Spot(960 + 46 * (page - (story.Pages.Count - 1) / 2f), 1164)
                )
            );
        foreach (var button in (Button[])[left, right, repeat, readItToMe, iCanRead])
            button.Object.IsOn = false;
        dots.ForEach(dot => dot.Object.IsOn = false);
        activity?.Object.IsOn = false;

        Button Put(Sprite sign, float x, float y, string colour, Action act, float radius = 74)
        {
            var button = canvas.PutRoundButton(sign, Canvas.Spot(x, y), colour, CueRole.Toy, radius);
            button.Clicked.Add(act);
            return button;
        }
    }

    void ShowButtons()
    {
        left.Object.IsOn = book.CanTurn(-1);
        right.Object.IsOn = book.CanTurn(1);
        repeat.Object.IsOn = pageCounter == 0 || IsOnPage && readittome;
        activity?.Object.IsOn = IsAtEnd;
        readItToMe.Object.IsOn = iCanRead.Object.IsOn = pageCounter == 0;
        foreach (var (page, dot) in dots.Index())
        {
            dot.Object.IsOn = IsOnPage;
            dot.Sprite = page + 1 == pageCounter ? ReaderScenery.Here : ReaderScenery.There;
        }
        foreach (var button in (Button[])[left, right, repeat])
            button.Object.Need<Cue>().Role = CueRole.Toy;
        (readItToMe.Object.Need<Cue>().Role, right.Object.Need<Cue>().Role) = (CueRole.Wanted, CueRole.Wanted);
    }

    void HideChoice()
    {
        readItToMe.Object.IsOn = iCanRead.Object.IsOn = false;
        // On the cover, it would offer the same once more.
        repeat.Object.IsOn &= pageCounter > 0;
    }

    /// <summary>The title, and then what the child may choose.</summary>
    Story Enable_object()
    {
        (readittome, isSilent) = (false, false);
        yield return Wait.Seconds(0.3f);
        yield return voice.Play(story.Narrations[0].Clip);
        yield return Wait.Seconds(0.3f);
        yield return Offer(readItToMe, "ReadItToMe_Prompt");
        yield return Wait.Seconds(1);
        yield return Offer(iCanRead, "ICanRead_Prompt");
        yield return Wait.For(Beckon(readItToMe, Patience.Thinking));
    }

    Playback Offer(Button button, string prompt)
    {
        button.PunchScale(0.15f, 1.2f, vibrato: 4);
        return voice.Play(sounds[prompt]);
    }

    void Choose(string line, bool isSilent)
    {
        this.isSilent = isSilent;
        readittome = !isSilent;
        HideChoice();
        Begin(Open());

        Story Open()
        {
            yield return voice.Play(sounds[line]);
            book.Turn(1);
        }
    }

    /// <summary>It nods to a child that waits.</summary>
    void Call(Button button)
    {
        button.Nod();
        // An arrow says little to whoever has never turned a page.
        if (button == right && !Settings.Has(KnowsHowToTurn))
        {
            hand.Tap(right);
            (hand.Speaks, hasToldHow) = (!hasToldHow, true);
        }
        hint.OrNone()?.Destroy();
        hint = button.Object.Add(Cue.Hint());
    }
}

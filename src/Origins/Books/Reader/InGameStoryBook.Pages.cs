using Corvanta.Look.Widgets;

namespace Corvanta.Zadarid.StoryBooks;

// Turning its pages, and what is read on them.
public sealed partial class InGameStoryBook
{
    const float PauseBeforeReading = 0.4f;
    const float SecondsToReadAPage = 25;
    const float LongestPause = 40;

    Routine? reading;
    int? tapped;
    bool isBeingRead;
    bool hasFinished;
    bool isInvitedToDraw;
    bool hasToldHow;

    // In whatever book.
    static string KnowsHowToTurn => $"{nameof(KnowsHowToTurn)}{DataSystem.ChildID}";

    void Begin(Story story)
    {
        Interrupt();
        reading = StartRoutine(story);
    }

    void Interrupt()
    {
        reading?.Stop();
        voice.Stop();
        hand.Hide();
        (tapped, voice.Time) = (null, 0);
    }

    void OnTurning(int by)
    {
        Interrupt();
        // The cover has opened by itself.
        if (pageCounter > 0)
            Settings.SetInt(KnowsHowToTurn, 1);
        // It would lie over the turning leaf.
        activity?.Object.IsOn = false;
        Sound(by > 0 ? "PageTurn" : "ButtonLeft");
        // Whoever opens a book without choosing has it read.
        readittome |= pageCounter == 0 && !isSilent;
        HideChoice();
    }

    void OnTurned()
    {
        (story.Listed.Bookmark, story.Listed.IsReadAlone) = (IsOnPage ? pageCounter : 0, !readittome);
        ShowButtons();
        if (pageCounter == 0)
            Begin(Enable_object());
        else if (IsAtEnd)
            Begin(Finish());
        else
            Begin(ReadPage());
    }

    /// <summary>Whoever was called away goes on where it was, and in the same way.</summary>
    Story OpenAtBookmark()
    {
        isSilent = story.Listed.IsReadAlone;
        yield return Wait.Until(() => book.CanTurn(bookmark));
        book.Turn(bookmark);
    }

    Story ReadPage()
    {
        isBeingRead = readittome;
        yield return Wait.Seconds(PauseBeforeReading);
        if (readittome)
            yield return voice.Play(story.Narrations[pageCounter].Clip);
        isBeingRead = false;
        // Many go home without looking behind the last page.
        if (pageCounter == story.Pages.Count)
            story.Listed.Bookmark = 0;
        yield return Wait.For(Beckon(right, readittome ? Patience.Thinking : SecondsToReadAPage));
    }

    /// <summary>
    /// A word that the child taps is said, and a page that is being read goes on from there. A picture is ticklish.
    /// </summary>
    void SayWordAt(Vector2 place)
    {
        var word = IsOnPage
            ? story.Pages[pageCounter - 1].Words.Index().FirstOrDefault(IsThere, (-1, default)).Index
            : -1;
        if (word >= 0 && isBeingRead)
            voice.Time = story.Narrations[pageCounter].Starts[word];
        else if (word >= 0)
            Begin(Say(word));
        else
        {
            book.Tickle(place);
            Sound("Tickled");
        }

        bool IsThere((int Index, (string Text, Box Area) Word) each) => each.Word.Area.Contains(place);
    }

    Story Say(int word)
    {
        var (clip, starts) = story.Narrations[pageCounter];
        (tapped, voice.Time) = (word, starts[word]);
        voice.Play(clip);
        yield return Wait.Until(() => !voice.IsPlaying || word + 1 < starts.Count && voice.Time >= starts[word + 1]);
        voice.Stop();
        tapped = null;
        yield return Wait.For(Beckon(right, SecondsToReadAPage));
    }

    Story Finish()
    {
        if (!hasFinished)
        {
            // Once in an opening: turning back and forth earns nothing.
            hasFinished = story.Listed.IsRead = true;
            ActivityProgressRecorder.RecordBookCompletion(story.Listed.Folder);
        }
        yield return Wait.Seconds(0.6f);
        if (activity != null && !isInvitedToDraw)
        {
            isInvitedToDraw = true;
            yield return voice.Play(sounds["LastCard_Prompt"]);
        }
        yield return Wait.For(Beckon(world, Patience.Thinking));
    }

    /// <summary>The child has put its own drawing down.</summary>
    Story Admire()
    {
        // All is done here, and the child may go.
        world.Object.Need<Cue>().Role = CueRole.Wanted;
        Particles.Burst(ParticleKind.Stars with { Burst = 18 }, activity!.Object.Position.AsVector2());
        yield return voice.Play(sounds["Drawn"]);
        yield return Wait.For(Beckon(world, Patience.Thinking));
    }

    // Whoever looks at a picture may look as long as it likes: the button nods now and then, and nobody says a word.
    Story Beckon(Button button, float seconds)
    {
        for (; ; seconds = Math.Min(2 * seconds, LongestPause))
        {
            yield return Wait.Seconds(seconds);
            yield return Wait.While(() => activity is { IsOpen: true });
            Call(button);
        }
    }
}

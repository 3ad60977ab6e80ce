namespace Corvanta.Game.Tests;

/// <summary>
/// Listens to what a game says by itself. After an answer it still speaks of what was asked, and a hint that names something
/// also names what is asked.
/// </summary>
sealed class Echoes(PlayedGame game)
{
    // What was touched shortly before the answer, or before a hint, may have had to wait for its word.
    const float AfterTouch = 5;

    readonly HashSet<Playback> heard = [];
    readonly HashSet<string> hinted = [];
    readonly List<Item> saidSince = [];
    Question? asked;
    bool wasChoosing;
    bool isAnswered;
    bool isHinting;
    bool isNamed;
    bool isQuiet;
    int presses;
    int pressesSeen;
    double touchedAt;

    // What was wrong may still be told of.
    int errors;

    /// <summary>In every frame.</summary>
    public void Look()
    {
        if (game.Has(Habit.LetsChoose))
            return;
        FollowFinger();
        FollowQuestion();
        if (isHinting != game.Guide.IsHinting)
            FollowHint();
        foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
            if (playback.Clip is { } clip && heard.Add(playback) && asked != null && presses == Input.Presses)
                Hear(clip);
    }

    void FollowFinger()
    {
        if (pressesSeen == Input.Presses)
            return;
        isQuiet = Clock.Time > touchedAt + AfterTouch;
        (pressesSeen, touchedAt) = (Input.Presses, Clock.Time);
    }

    void FollowQuestion()
    {
        if (game.AskedNow is { } now && now != asked)
        {
            // It may have been asked for already.
            if (saidSince.Find(other => !IsSaid(ItemsOf(now), other.Audio)) is { } wrong)
                Attendance.Complain($"\"{asked}\" was answered, and \"{wrong.Text}\" is said.");
            saidSince.Clear();
            (asked, isAnswered, wasChoosing, errors) = (now, false, false, game.Errors);
        }
        wasChoosing |= game.IsChoosing;
        if (isAnswered || asked == null || (game.AskedNow != null && (!wasChoosing || game.Sought != null)))
            return;
        (isAnswered, presses) = (true, Input.Presses);
        // Of several that are open, the child may have answered another one.
        if (game.AskedNow == null && game.Done is [.., var last])
            asked = last;
    }

    void FollowHint()
    {
        isHinting = game.Guide.IsHinting;
        // Who is helped after the answer is asked for something else, such as a countdown.
        isQuiet &= !isHinting || !isAnswered;
        if (hinted.Count > 0 && !isNamed && !isAnswered && presses == Input.Presses)
            Attendance.Complain($"A hint names {string.Join(", ", hinted)}, and \"{asked}\" is asked.");
        hinted.Clear();
        if (isHinting)
            (isNamed, presses) = (false, Input.Presses);
    }

    void Hear(SoundClip clip)
    {
        // What the hand touches speaks, too.
        if (game.Hand.IsShowing)
            return;
        if (IsSaid(ItemsOf(asked!).Append(game.Sought ?? asked!.Wanted), clip))
            isNamed = true;
        else if (asked!.Others.Concat(Lesson).FirstOrDefault(other => IsSaid([other], clip)) is not { } wrong)
            return;
        else if (isHinting && Clock.Time > touchedAt + AfterTouch)
            hinted.Add(wrong.Text);
        else if (!isHinting && isAnswered && isQuiet && errors == game.Errors)
            saidSince.Add(wrong);
    }

    IEnumerable<Item> Lesson => game.Taught.SelectMany(ItemsOf);

    static IEnumerable<Item> ItemsOf(Question question) => question.Parts.Append(question.Wanted);

    static bool IsSaid(IEnumerable<Item> items, SoundClip? clip) =>
        items.Any(item => item.Audio == clip || item.Phonemes.Exists(piece => piece.Audio == clip));
}

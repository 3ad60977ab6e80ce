namespace Corvanta.Game.Tests;

/// <summary>Listens to what nobody has touched: the sounds of a word come in its order, also before the word is there.</summary>
sealed class Spelling(PlayedGame game)
{
    const float LongestPause = 1.5f;
    const float AfterTouch = 2.5f;

    readonly HashSet<Playback> heard = [];
    readonly List<string> run = [];
    Question? asked;
    List<(SoundClip Clip, string Text)> sounds = [];
    int latest = -1;
    double endsAt;
    double touchedAt;

    /// <summary>In every frame.</summary>
    public void Look()
    {
        if (Input.IsPressed || game.Hand.IsShowing || game.Guide.IsHinting)
            touchedAt = Clock.Time;
        if (game.AskedNow is { } now && now != asked)
            (asked, sounds, latest) = (now, SoundsOf(now), -1);
        foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
            if (playback.Clip is { } clip && heard.Add(playback))
                Hear(clip);
    }

    // It may begin anew at any time.
    void Hear(SoundClip clip)
    {
        var place = sounds.FindIndex(sound => sound.Clip == clip);
        if (place < 0)
            return;
        if (Clock.Time > endsAt + LongestPause || Clock.Time < touchedAt + AfterTouch)
        {
            latest = -1;
            run.Clear();
        }
        run.Add(sounds[place].Text);
        if (latest >= 0 && place > 0 && place != latest && place != latest + 1)
            Attendance.Complain($"\"{asked}\" is read as {string.Join(' ', run)}.");
        (latest, endsAt) = (place, Clock.Time + clip.Length);
    }

    // Where one sounds like another, nobody can tell.
    static List<(SoundClip, string)> SoundsOf(Question question)
    {
        var pieces = question.Wanted.Phonemes;
        return
            pieces.TrueForAll(piece => piece.Audio != null)
            && pieces.DistinctBy(piece => piece.Audio).Count() == pieces.Count
            ? pieces.ConvertAll(piece => (piece.Audio!, piece.Text))
            : [];
    }
}

using static Corvanta.Games.Words.MyReved.RevedSounds;

namespace Corvanta.Games.Words.MyReved;

/// <summary>A paper child on a stick, who pops up beside the book and has an opinion.</summary>
sealed class StickChild(int who) : Component
{
    const float Hidden = -3.6f;

    readonly SpriteRenderer shown = new() { Order = 30 };
    Routine? appearing;
    float place;

    /// <summary>A sound for what a sentence is about: an aww for what somebody likes, an oh for what somebody sees.</summary>
    public static RevedSounds OpinionOn(string sentence) =>
        sentence.ToLowerInvariant().Split(' ') switch
        {
            var words when words.Contains("like") => character_loveHearts,
            var words when words.Contains("look") => character_point,
            var words when words.Contains("see") || words.Contains("saw") => character_see,
            var words when words.Contains("draw") => character_think,
            var words when words.Contains("found") => character_surprise,
            var words when words.Contains("nap") => character_hear,
            var words when words.Contains("play") || words.Contains("ran") => character_wave,
            var words when words.Contains("ate") => character_facePalm,
            _ => character_happy,
        };

    public void Wonder() => Appear(BookParts.Children[who].Wondering, character_shrug, 1.4f);

    public void BeHappy(RevedSounds opinion) => Appear(BookParts.Children[who].Happy, opinion, 2.2f);

    public void BeSurprised() => Appear(BookParts.Children[who].Surprised, character_surprise, 1.6f);

    /// <summary>And stays.</summary>
    public void Dance()
    {
        appearing?.Stop();
        shown.Sprite = BookParts.Children[who].Happy;
        this.MoveYTo(place, 0.5f).Eased(Ease.OutBack);
        this.TurnTo(-9, 0);
        this.TurnTo(9, 0.34f).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    public void Leave()
    {
        appearing?.Stop();
        character_popdown.Play();
        this.MoveYTo(place + Hidden, 0.4f).Eased(Ease.InBack);
    }

    protected override void OnCreated()
    {
        Object.Add(shown);
        place = Object.Position.Y;
        Object.Position += new Vector3(0, Hidden, 0);
    }

    void Appear(Sprite mood, RevedSounds voice, float seconds)
    {
        appearing?.Stop();
        shown.Sprite = mood;
        appearing = StartRoutine(Appearing());

        Story Appearing()
        {
            character_popup.Play();
            yield return this.MoveYTo(place, 0.35f).Eased(Ease.OutBack);
            voice.Play();
            yield return this.PunchScale(0.1f, seconds, vibrato: 4);
            Leave();
        }
    }
}

using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>A bot of the band, with a cymbal at each hand or without. It plays when it is tapped, too.</summary>
sealed class BandBot(Actor bot, bool hasCymbals) : Component
{
    static readonly Vector2 hand = new(0, -0.42f);

    public void Play()
    {
        if (hasCymbals)
            Sounds.Cymbal.Play();
        else
            Sounds.Note.Play();
        bot.Play(hasCymbals ? "giggle" : "hop");
    }

    protected override void OnCreated()
    {
        Object.Add(bot);
        Object.Add(new Tappable()).Tapped.Add(Play);
        if (hasCymbals)
            foreach (var arm in new[] { "armL", "armR" })
                bot.Pin(arm).Put("Cymbal", new SpriteRenderer(Bandstand.Cymbal), hand);
    }
}

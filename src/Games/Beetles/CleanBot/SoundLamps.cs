namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>A row of lamps on the robot's belly: one lights up for each sound of a word.</summary>
sealed class SoundLamps : Component
{
    const float Distance = 0.52f;
    const float BetweenSounds = 0.5f;

    readonly List<SpriteRenderer> lamps = [];

    /// <summary>Says the word sound by sound; one that has no sounds of its own is said as it is.</summary>
    public Story Say(Item word)
    {
        List<SoundClip?> sounds = [.. word.Phonemes.Select(phoneme => phoneme.Audio)];
        if (sounds.Count == 0)
            sounds.Add(word.Audio);
        Lay(sounds.Count);
        foreach (var (lamp, sound) in lamps.Zip(sounds))
        {
            lamp.Sprite = TidyRoom.LampOn;
            lamp.PunchScale(0.4f, 0.4f, vibrato: 4);
            yield return Wait.Seconds(sound.PlayCurriculum() + BetweenSounds);
        }
    }

    public void Clear()
    {
        lamps.ForEach(lamp => lamp.Object.Destroy());
        lamps.Clear();
    }

    void Lay(int count)
    {
        Clear();
        for (var i = 0; i < count; i++)
            lamps.Add(
                Object.Put(
                    "Lamp",
                    new SpriteRenderer(TidyRoom.LampOff) { Order = 1 },
                    new Vector2((i - (count - 1) / 2f) * Distance, 0)
                )
            );
    }
}

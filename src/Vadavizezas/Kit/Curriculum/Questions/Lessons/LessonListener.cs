using Lists = System.Collections.Generic.Dictionary<string, Corvanta.Vadavizeza.Curriculum.Dynamic>;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Waits for all that the curriculum hands to the game's scene, and gives it on as one lesson.</summary>
public sealed class LessonListener(Action<Lesson> learn) : Component
{
    LessonReader? reader;
    GameData? game;
    ColorCode? colours;

    protected override void OnCreated()
    {
        DataEvents.OnDataEvent.AddListener(OnReceiveData);
        DataEvents.OnColorEvent.AddListener(OnReceiveColours);
        DataEvents.OnDistractorEvent.AddListener(OnReceiveDistractors);
    }

    protected override void OnDestroyed()
    {
        DataEvents.OnDataEvent.RemoveListener(OnReceiveData);
        DataEvents.OnColorEvent.RemoveListener(OnReceiveColours);
        DataEvents.OnDistractorEvent.RemoveListener(OnReceiveDistractors);
    }

    void OnReceiveData(GameData row, string[] keys, Lists data) => (game, reader) = (row, new(row, keys, data));

    void OnReceiveColours(ColorCode? code)
    {
        colours = code;
        if (game?.Distractor != "yes")
            Learn();
    }

    // They come last, and only to games that have them.
    void OnReceiveDistractors(GameData row, string[] keys, Lists distractors)
    {
        reader = reader?.With(distractors);
        Learn();
    }

    void Learn()
    {
        if (reader != null)
            learn(reader.Read() with { Colours = colours });
    }
}

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>Turns what the curriculum hands over into levels and colours.</summary>
sealed class DataListener(GameController game) : Component
{
    /// <summary>Stands in place of a word on the wagon whose load is counted.</summary>
    public const string Counted = "Prefab";

    /// <summary>What is counted.</summary>
    public Sprite? MathPrefabSprite { get; init; }

    Configuration Tuning => game.Configuration;

    /// <summary>Each letter in its colour. Where the colours run out, the last one goes on.</summary>
    public static string Coloured(string word, List<string>? colours) =>
        colours is null or []
            ? word
            : string.Concat(word.Select((letter, i) => $"<color={colours.IndexBounded(i)}>{letter}</color>"));

    public void OnReceiveData(ColorCode? colours)
    {
        Read(colours?.BaseColor, ref Tuning.TextBaseColor);
        Read(colours?.AudioHighlightColor, ref Tuning.TextHighlightColor);
        Read(colours?.SkillHighlightColor1, ref Tuning.SkillHighlight);
        Read(colours?.BaseOutlineColor, ref Tuning.TextBaseOutline);
        Read(colours?.AudioHighlightOutlineColor, ref Tuning.TextHighlightOutline);
    }

    /// <summary>The keys count by their position. A letter without words is left out.</summary>
    public void OnReceiveData(GameData row, string[] keys, Dictionary<string, Dynamic> data)
    {
        Dynamic? Key(int position) => position < keys.Length ? data.GetValueOrDefault(keys[position]) : null;

        Configuration.IsTrainRedo = row.Pillar == "Maths";
        var letters = Configuration.IsTrainRedo || row.Pillar == "Literacy" ? Key(0)?.List_Text ?? [] : [];
        game.PrepareCurriculum(row, [.. letters.Select(LevelOf).Where(level => level.curriculums.Length > 0)]);

        Configuration.Level LevelOf(string letter, int i)
        {
            var level = new Configuration.Level(letter, At(Key(2)?.List_Image, i), At(Key(1)?.List_Audio, i), []);
            return level with
            {
                curriculums = Configuration.IsTrainRedo ? Loads(level, At(Key(3)?.List_Text, i)) : Words(i),
            };
        }

        Configuration.Curriculum[] Words(int i) =>
            [
                .. (At(Key(3)?.List_List_Text, i) ?? [])
                    .Select(
                        (word, j) =>
                            Entry(
                                word ?? "",
                                At(At(Key(5)?.List_List_Image, i), j),
                                At(At(Key(4)?.List_List_Audio, i), j)
                            ) with
                            {
                                word = Coloured(word ?? "", At(At(Key(6)?.List_List_Color, i), j)),
                            }
                    )
                    .Where(entry => entry.noColorWord != ""),
            ];
    }

    protected override void OnCreated()
    {
        DataEvents.OnDataEvent.AddListener(OnReceiveData);
        DataEvents.OnColorEvent.AddListener(OnReceiveData);
    }

    static T? At<T>(List<T>? list, int index)
        where T : class => list?.ElementAtOrDefault(index);

    static void Read(string? html, ref Rgba colour) => colour = Rgba.TryParse(html, out var read) ? read : colour;

    Configuration.Curriculum[] Loads(Configuration.Level number, string? name) =>
        [
            Entry(number.letter, number.sprite, number.audio),
            Entry(Counted, MathPrefabSprite, number.audio),
            Entry(string.IsNullOrEmpty(name) ? number.letter : name, null, number.audio),
        ];

    Configuration.Curriculum Entry(string word, Sprite? picture, SoundClip? audio) =>
        new(word, word, picture, audio, Tuning.SkillHighlight);
}

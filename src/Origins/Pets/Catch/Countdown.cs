using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.CatchThePet;

/// <summary>Three numbers come down on threads. Each swings as it is counted.</summary>
sealed class Countdown : Component
{
    const float Above = 6;

    static readonly Sheet sheet = new("countdown");
    static readonly Sprite[] numbers =
    [
        .. new[] { 3, 2, 1 }.Select(number => sheet.Add($"{number}", c => DrawNumber(c, number), lift: 8)),
    ];
    static readonly SoundTable voice = SoundTable.Named("UICountDown.PlayCountDownAudio");

    readonly SoundSource source = new();
    readonly List<StageObject> hanging = [];

    public static Asset[] Needs => [sheet, voice];

    /// <summary>Who counts moves the mouth along.</summary>
    public Story Count(Actor counting)
    {
        var usual = counting.Voice;
        counting.Voice = source;
        foreach (var (i, number) in hanging.Index())
        {
            number.MoveYTo(Above - 2.6f, 0.35f, local: true).Eased(Ease.OutBack);
            number.ShakeTurn(9, 0.8f);
            yield return Wait.All(source.Play(voice.Entries[i]), Wait.Seconds(0.8f));
        }
        counting.Voice = usual;
        foreach (var number in hanging)
            number.MoveYTo(Above, 0.3f, local: true).Eased(Ease.InBack);
    }

    protected override void OnCreated()
    {
        Object.Add(source);
        foreach (var (i, number) in numbers.Index())
            hanging.Add(
                Object
                    .Put("Number", new SpriteRenderer(number) { Order = KitchenGarden.InFront }, new(2 * i - 2, Above))
                    .Object
            );
    }

    static void DrawNumber(SKCanvas c, int number)
    {
        c.Thread(0, -420, -70);
        c.Cut(Scallop(0, 0, 92, 10, .09f), number == 1 ? Colour.Coral : Colour.Marigold, 8);
        c.Cut(Oval(0, 0, 66), Colour.Cream, 3);
        c.Word($"{number}", 0, 33, 94, number == 1 ? Colour.Coral : Colour.Bark);
    }
}

using System.Text.RegularExpressions;

namespace Corvanta.Accounts;

/// <summary>What every form asks about a child, besides its <see cref="AvatarFrame"/>. The pretend parent has a Mila of four.</summary>
public static partial class ChildFields
{
    public const int LongestName = 30;

    const int PretendedAge = 4;

    static SoundTable Words => SoundTable.Named("CreateProfileView");

    extension(IPlaced page)
    {
        public FormField PutChildName(Vector2 at, float width = 660)
        {
            var name = page.PutField(Words["_childName"].Text, at, width, pretended: "Mila");
            name.Input.Limit = LongestName;
            name.Input.EditEnded += typed =>
                (name.Input.Text, name.Message) = (Capitalised(typed), FieldHints.OfLetters(typed));
            return name;
        }

        /// <summary>With a cake that counts along. Nothing is chosen at first; <see cref="Ages.At"/> reads its index.</summary>
        public DropDown PutAge(Vector2 at, float width = 380)
        {
            string[] ages =
            [
                .. Enumerable
                    .Range(Ages.Youngest, Ages.Oldest - Ages.Youngest)
                    .Select(age => string.Format(Words["_childAge entries"].Text, age)),
                Words["_childAge last entry"].Text,
            ];
            var list = page.PutDropDown(Words["_childAge"].Text, ages, at, width, "", PretendedAge - Ages.Youngest);
            var cake = list.PutPicture("Cake", FormScenery.Cakes[0], at: new(width / 2 - 90, 52));
            list.Watch(
                () => list.Index,
                index =>
                {
                    cake.Sprite = FormScenery.Cakes[index < 0 ? 0 : index + Ages.Youngest];
                    cake.PunchScale(.2f, .4f, vibrato: 4);
                }
            );
            return list;
        }

        /// <summary>Minutes a day, with a link that explains them. It needs 900 pixels.</summary>
        public Slider PutPlayTime(Vector2 at, float width = 1090)
        {
            var label = Words["_timeOutSlider"].Text;
            var slider = page.PutSlider(label, at, width, least: 15, most: 60, step: 5, InWords);
            slider.Value = 30;
            TextField? left = null;
            foreach (var field in page.Object.AllInChildren<TextField>())
                field.EditEnded += _ => left = field;
            page.PutLink(Words["_whatsThisBtn"].Text, at + new Vector2(575 - width / 2, 82))
                .Clicked.Add(() => Explain(label, left).Forget());
            return slider;
        }
    }

    // Whoever types on afterwards means the field that was left for the explanation.
    static async Task Explain(string label, TextField? left)
    {
        var card = NoticeCard.Show(label, Words["_whatsThisPanel"].Text, Words["_whatsThisCloseBtn"].Text);
        await Wait.Until(() => card.IsDestroyed);
        if (Control.Focused == null)
            left.OrNone()?.Focus();
    }

    // The child learns to write it from the game. Capitals of the parent's own are left as they are.
    static string Capitalised(string name) =>
        name.Any(char.IsUpper) ? name : Beginning.Replace(name, letter => letter.Value.ToUpperInvariant());

    [GeneratedRegex(@"(?<![\p{L}\p{M}'’])\p{Ll}")]
    static partial Regex Beginning { get; }

    static string InWords(float minutes) => string.Format(Words["_timeOutSlider value"].Text, minutes);
}

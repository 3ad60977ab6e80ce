namespace Corvanta.Accounts;

/// <summary>What every form asks about a child, besides its <see cref="AvatarFrame"/>. The pretend parent has a Mila of four.</summary>
public static class ChildFields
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
            list.Changed += index =>
            {
                cake.Sprite = FormScenery.Cakes[index < 0 ? 0 : index + Ages.Youngest];
                cake.PunchScale(.2f, .4f, vibrato: 4);
            };
            return list;
        }

        /// <summary>Minutes a day, with a link that explains them. It needs 900 pixels.</summary>
        public Slider PutPlayTime(Vector2 at, float width = 1090)
        {
            var label = Words["_timeOutSlider"].Text;
            var slider = page.PutSlider(label, at, width, least: 15, most: 60, step: 5, InWords);
            slider.Value = 30;
            page.PutLink(Words["_whatsThisBtn"].Text, at + new Vector2(540 - width / 2, 82))
                .Clicked.Add(() =>
                    NoticeCard.Show(label, Words["_whatsThisPanel"].Text, Words["_whatsThisCloseBtn"].Text)
                );
            return slider;
        }
    }

    static string InWords(float minutes) => string.Format(Words["_timeOutSlider value"].Text, minutes);
}

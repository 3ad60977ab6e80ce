/*
 * Finds a paper for a role by putting its rule to the palette: filters for family, kind and
 * intensity, then ranges for hue, saturation and brightness. GetColor first works the wishes in
 * Extra into these, so that a role can follow or avoid the base and ground papers. One of the
 * papers that fit is drawn by the dice. A brightness wish is applied only after that.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Corvanta.MissionArea;

/// <summary>Says for each role in the scenery which papers it may have.</summary>
public sealed partial class ColorRules(params ColorRules.Rule[] rules)
{
    /// <summary>"+a,+b" keeps only those, "-a,-b" all others; anything else keeps all.</summary>
    public static List<string> GetAvailableItems(string filter, List<string> all)
    {
        // Only the filter's first sign decides; each item just loses its first character. Names
        // after "+" are not checked against the list, so an unknown one simply fits no paper.
        var named = filter.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(item => item[1..]).ToList();
        return filter switch
        {
            ['+', ..] => named,
            ['-', ..] => [.. all.Except(named)],
            _ => [.. all],
        };
    }

    /// <summary>"+BV-20" darkens by 20; "+GVr40+15" lightens by 15 what is darker than 40.</summary>
    public static int GetV(string rule, int v)
    {
        if (Brightness().Match(rule) is not { Success: true, Groups: var parts })
            return v;
        var change = int.Parse(parts["change"].Value, CultureInfo.InvariantCulture);
        // With a threshold, lightening is for darker papers and darkening for the rest.
        // "+GVr40+15" turns 30 into 45 and leaves 40 alone; "+GVr40-15" turns 40 into 25 and
        // leaves 30.
        var isDue =
            !parts["threshold"].Success
            || (v < int.Parse(parts["threshold"].Value, CultureInfo.InvariantCulture)) == (change > 0);
        return isDue ? Math.Clamp(v + change, 0, 100) : v;
    }

    /// <summary>None if no paper fits. A rule can lean on the papers that the base and the ground have been given.</summary>
    public ColorData.Colors? GetColor(
        string role,
        ColorData papers,
        Random dice,
        ColorData.Colors? based = null,
        ColorData.Colors? ground = null
    )
    {
        // A role without a rule is an error, unlike a rule that no paper fits, which gives null.
        var rule =
            Array.Find(rules, each => each.element == role)?.colorRule
            ?? throw new KeyNotFoundException($"There is no colour rule for \"{role}\".");
        var extras = rule.Extra.Split(',');
        var families = Families(
            rule,
            papers,
            Leaning("-BaseColor", "-GroundColor"),
            Leaning("+BaseColor", "+GroundColor")
        );
        var kinds = GetAvailableItems(rule.SaturatedOrPastel, ColorData.GetAllSaturatedOrPastel());
        var intensities = GetAvailableItems(rule.Intensity, papers.GetAllIntensity());
        // The ground comes last in Leaning, so it wins if a rule follows both.
        var h = Leaning("+BH", "+GH") is [.., var hue] ? new MinMax(hue.H, hue.H) : rule.H;
        var s = Leaning("+BS", "+GS") is [.., var saturation] ? new MinMax(saturation.S, saturation.S) : rule.S;
        var chosen = papers.GetColor(
            paper =>
                families.Contains(paper.HUE)
                && kinds.Contains(paper.SaturatedOrPastel)
                && intensities.Contains(paper.Intensity)
                && h.Contains(paper.H)
                && s.Contains(paper.S)
                && rule.V.Contains(paper.V),
            dice
        );
        // Brightness is read only from the third place, so a rule without other wishes needs two
        // commas before it. The paper itself is changed, and later draws from the same papers see
        // its new brightness.
        if (chosen != null && extras is [_, _, var brightness, ..])
            chosen.V = GetV(brightness, chosen.V);
        return chosen;

        // A colour not chosen yet drops out here, and the wish has no effect.
        ColorData.Colors[] Leaning(string onBase, string onGround) =>
            [
                .. new[]
                {
                    extras.Contains(onBase) ? based : null,
                    extras.Contains(onGround) ? ground : null,
                }.OfType<ColorData.Colors>(),
            ];
    }

    /// <summary>
    /// A followed colour sets the family alone, whatever the HUE filter says. Otherwise the avoided
    /// families are taken from those the filter leaves: with no filter and a leaf ground to avoid,
    /// all but leaf remain.
    /// </summary>
    static List<string> Families(
        ColorRule rule,
        ColorData papers,
        ColorData.Colors[] avoided,
        ColorData.Colors[] followed
    ) =>
        followed is [.., var last]
            ? [last.HUE]
            : [.. GetAvailableItems(rule.HUE, papers.GetAllHUE()).Except(avoided.Select(paper => paper.HUE))];

    /// <summary>
    /// The threshold has exactly two digits, the change one to three and always a sign. Anything
    /// else does not match, and GetV returns the brightness as it was.
    /// </summary>
    [GeneratedRegex(@"^.[BG]V(r(?<threshold>\d\d))?(?<change>[+-]\d{1,3})$")]
    private static partial Regex Brightness();

    /// <summary>A role and its rule.</summary>
    public sealed record Rule(string element, ColorRule colorRule);

    /// <summary>Three filters, three ranges, and further wishes with commas between; the third of those shifts the brightness.</summary>
    public sealed record ColorRule(
        string HUE = "",
        string SaturatedOrPastel = "",
        string Intensity = "",
        string Extra = ""
    )
    {
        /// <summary>
        /// The full ranges, so a rule that names none is limited by its filters alone.
        /// </summary>
        public MinMax H { get; init; } = new(0, 360);
        public MinMax S { get; init; } = new(0, 100);
        public MinMax V { get; init; } = new(0, 100);
    }
}

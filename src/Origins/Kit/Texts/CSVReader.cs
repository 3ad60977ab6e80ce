using System.Globalization;
using System.Text.RegularExpressions;

namespace Corvanta.Zadarid;

/// <summary>Reads tables whose first line names the columns. A comma between quotes belongs to its text.</summary>
public static class CSVReader
{
    static readonly Regex comma = new(
        """
        ,(?=(?:[^"]*"[^"]*")*(?![^"]*"))
        """
    );
    static readonly Regex lineEnd = new(@"\r\n|\n\r|\n|\r");

    /// <summary>The values of each row by their column: int, float or string. Rows without a first value are left out.</summary>
    public static List<Dictionary<string, object>> Read(string table)
    {
        var lines = lineEnd.Split(table);
        var columns = comma.Split(lines[0]);
        return [.. lines.Skip(1).Select(line => comma.Split(line)).Where(row => row[0] != "").Select(Named)];

        Dictionary<string, object> Named(string[] row)
        {
            Dictionary<string, object> values = [];
            foreach (var (column, value) in columns.Zip(row))
                values[column] = Understand(value.Trim('"').Replace(@"\", ""));
            return values;
        }
    }

    static object Understand(string value)
    {
        if (int.TryParse(value, out var whole))
            return whole;
        return float.TryParse(value, NumberStyles.Float, null, out var number) && float.IsFinite(number)
            ? number
            : value;
    }
}

using System.Xml;
using System.Xml.Serialization;

namespace Corvanta.Stage;

/// <summary>
/// Records that are stored as XML. Their head says "utf-16" although the file is UTF-8, so they are only ever read
/// from text, never from a stream.
/// </summary>
public static class RecordXml
{
    /// <exception cref="InvalidOperationException">The text is no such XML.</exception>
    public static T? Read<T>(string xml)
    {
        using var reader = XmlReader.Create(new StringReader(xml));
        return (T?)new XmlSerializer(typeof(T)).Deserialize(reader);
    }

    public static string Write(object record)
    {
        using var text = new StringWriter();
        new XmlSerializer(record.GetType()).Serialize(text, record);
        return text.ToString();
    }
}

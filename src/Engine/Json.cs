/*
 * Turns JSON text into dictionaries, lists and simple values, and such values back into text, by
 * two recursions that mirror each other. Read parses the whole text first and then copies the tree
 * out with valueOf; text it cannot parse gives null. Write walks the value into a buffer in memory
 * and throws for a type it has no form for. A round trip keeps the values but not every type: a
 * float comes back as a double, or as a long if it is whole.
 */
using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Qvx.Engine;

/// <summary>
/// JSON text to plain values and back. Objects are dictionaries that keep the order of their keys, arrays are lists;
/// the rest are strings, bools, longs for whole numbers and doubles for others.
/// </summary>
public static class Json
{
    static readonly JsonDocumentOptions READING = new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };

    /// <summary>Null for text that cannot be read.</summary>
    public static object? Read(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return null;
        try
        {
            using var document = JsonDocument.Parse(text, READING);
            // The elements live only as long as the document, so the whole tree is copied before
            // it is disposed.
            return valueOf(document.RootElement);
        }
        // half a letter pair is no text, and shows only when it is taken out
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            return null;
        }
    }

    public static string Write(object? value, bool indented = false)
    {
        using var stream = new MemoryStream();
        // This inner block ends before the buffer is read: disposing the writer flushes its last
        // bytes into the stream.
        using (var writer = new Utf8JsonWriter(stream, new JsonWriterOptions { Indented = indented, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
            write(writer, value);
        // The buffer is usually larger than what was written, so the length has to bound it.
        return Encoding.UTF8.GetString(stream.GetBuffer(), 0, (int)stream.Length);
    }

    static object? valueOf(JsonElement element)
    {
        switch (element.ValueKind)
        {
            case JsonValueKind.Object:
                var members = new Dictionary<string, object?>();
                // Of a key that occurs twice the last value wins, in the place of the first.
                foreach (var member in element.EnumerateObject()) members[member.Name] = valueOf(member.Value);
                return members;
            case JsonValueKind.Array:
                var items = new List<object?>(element.GetArrayLength());
                foreach (var item in element.EnumerateArray()) items.Add(valueOf(item));
                return items;
            case JsonValueKind.String: return element.GetString();
            // 7 becomes a long; 7.5, 7.0 and whole numbers beyond 64 bits become doubles. Without
            // the cast to object both branches would be doubles.
            case JsonValueKind.Number: return element.TryGetInt64(out var whole) ? (object)whole : element.GetDouble();
            case JsonValueKind.True: return true;
            case JsonValueKind.False: return false;
            default: return null;
        }
    }

    static void write(Utf8JsonWriter writer, object? value)
    {
        // The order matters: strings and dictionaries can be enumerated too, and must be caught
        // before the case for lists.
        switch (value)
        {
            case null: writer.WriteNullValue(); break;
            case string text: writer.WriteStringValue(text); break;
            case bool flag: writer.WriteBooleanValue(flag); break;
            case float number when float.IsFinite(number): writer.WriteNumberValue(number); break;
            case double number when double.IsFinite(number): writer.WriteNumberValue(number); break;
            // JSON has no such numbers; readers take every value through its text anyway
            case float or double: writer.WriteStringValue(((IFormattable)value).ToString(null, CultureInfo.InvariantCulture)); break;
            case sbyte or short or int or long: writer.WriteNumberValue(Convert.ToInt64(value)); break;
            case byte or ushort or uint or ulong: writer.WriteNumberValue(Convert.ToUInt64(value)); break;
            case IReadOnlyDictionary<string, object?> members:
                writer.WriteStartObject();
                foreach (var (key, member) in members)
                {
                    writer.WritePropertyName(key);
                    write(writer, member);
                }
                writer.WriteEndObject();
                break;
            case System.Collections.IEnumerable items:
                writer.WriteStartArray();
                foreach (var item in items) write(writer, item);
                writer.WriteEndArray();
                break;
            default: throw new ArgumentException($"No JSON form for {value.GetType().Name}");
        }
    }
}

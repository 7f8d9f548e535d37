using System.Text.Json;
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Session;

/// <summary>A message that leaves later, as it was when the game said it: many are filled anew for the next change.</summary>
[JsonConverter(typeof(Writer))]
sealed class HeldMessage(ZMessage message) : ZMessage
{
    readonly string _event = message.GetEvent(), _text = Json.Write(message);

    public override string GetEvent() => _event;

    sealed class Writer : JsonConverter<HeldMessage>
    {
        public override HeldMessage Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => throw new NotSupportedException();

        public override void Write(Utf8JsonWriter writer, HeldMessage value, JsonSerializerOptions options) =>
            writer.WriteRawValue(value._text, skipInputValidation: true);
    }
}

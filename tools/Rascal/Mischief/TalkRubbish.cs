/*
 * Hands the line one randomly picked entry of Rubbish.Events to hear, and reports no more than its
 * first 60 characters.
 */
using Drellix.GameServer;

namespace Drellix.Rascal.Mischief;

/// <summary>The server says what no server should.</summary>
sealed class TalkRubbish : AServerMischief
{
    protected override string Do(Career career, RealmLine line, Random chance)
    {
        string text = Rubbish.Events[chance.Next(Rubbish.Events.Length)];
        line.Hear(text);
        return text[..Math.Min(text.Length, 60)];
    }
}

using Drellix.GameServer;

namespace Drellix.Rascal.Mischief;

/// <summary>Some answers are errors, come without what they should bring, late or not at all. All else goes well.</summary>
sealed class SpoilAnswers : AServerMischief
{
    protected override string Do(Career career, RealmLine line, Random chance)
    {
        line.Weather.Spoiler = new Spoiler(chance.Next());
        return "until the weather is better";
    }
}

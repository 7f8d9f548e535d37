namespace Drellix.Rascal.Mischief;

/// <summary>Something that the server does, or somebody on it, or the way there.</summary>
abstract class AServerMischief : AMischief
{
    public override int Share => 2;

    public sealed override bool IsPossible(Career career) => career.Line is not null;

    public sealed override string Do(Career career, Random chance) => Do(career, career.Line!, chance);

    protected abstract string Do(Career career, RealmLine line, Random chance);
}

namespace Drellix.Rascal.Mischief;

/// <summary>Looks at a page with a bar.</summary>
sealed class Wait : AMischief
{
    public override int Share => 120;

    public override bool WorksWhileLoading => true;

    public override bool IsPossible(Career career) => career.Device.IsBusy;

    public override string Do(Career career, Random chance) => career.Device.Scene;
}

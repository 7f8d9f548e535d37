namespace Drellix.Game.UI.Shop;

/// <summary>Says on its own label for how many days the attendance pack gives cash.</summary>
public sealed class DaysOfCash : Component
{
    [Inject] readonly PackageBlueprint _packages;

    protected override void OnCreated() => ListenWhileOn<ChangeLanguageSignal>(Write);

    protected override void OnEnabled() => Write();

    void Write() => Get<Label>()!.Text = World.Texts.Format("per_day_x", _packages[(int)OfferKind.AttendancePack].NoDayShow);
}

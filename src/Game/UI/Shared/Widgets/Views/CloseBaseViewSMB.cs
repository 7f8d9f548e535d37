namespace Drellix.Game.UI.Shared;

/// <summary>Closes the screen when its motion leaves a state, so that a screen can fade out by itself.</summary>
public sealed class CloseBaseViewSMB : StateBehaviour
{
    public override void OnExit(in StateInfo state) => Animator.Get<BaseView>()?.Presenter?.CloseView();
}

/*
 * Supplies presenters that write their lifecycle calls into a trace list handed in from outside,
 * so that a test can compare the order of calls across several of them. The two abstract classes
 * do the same recording on different bases, one for screens and one for popups. The sealed ones
 * choose the kind and the popup options, and they share the "Plain" view.
 */
namespace Drellix.Game.Tests.App.Screens;

public sealed class PlainView : BaseView;

/// <summary>
/// GetType gives the concrete class, so S writes "S.bind" and T writes "T.bind" from the same code.
/// </summary>
public abstract class TracedScreen(SignalBus signalBus, List<string> trace) : BaseScreenPresenter<PlainView>(signalBus)
{
    /// <summary>
    /// Lets a test reach the bus that this presenter was given.
    /// </summary>
    public SignalBus Signals => SignalBus;

    public override void BindData() => trace.Add($"{GetType().Name}.bind");
    public override void Dispose() => trace.Add($"{GetType().Name}.end");
    public override void OnOverlap() => trace.Add($"{GetType().Name}.covered");
    public override void OnFocus() => trace.Add($"{GetType().Name}.focus");
}

public abstract class TracedPopup(SignalBus signalBus, List<string> trace) : BasePopupPresenter<PlainView>(signalBus)
{
    /// <summary>
    /// None of these overrides calls its base, so recording is the whole effect.
    /// </summary>
    public override void BindData() => trace.Add($"{GetType().Name}.bind");
    public override void Dispose() => trace.Add($"{GetType().Name}.end");
    public override void OnOverlap() => trace.Add($"{GetType().Name}.covered");
    public override void OnFocus() => trace.Add($"{GetType().Name}.focus");
}

[ScreenInfo("Plain")]
public sealed class S(SignalBus signalBus, List<string> trace) : TracedScreen(signalBus, trace);

[ScreenInfo("Plain")]
public sealed class T(SignalBus signalBus, List<string> trace) : TracedScreen(signalBus, trace);

[PopupInfo("Plain", isCloseWhenTapOutside: true)]
public sealed class A(SignalBus signalBus, List<string> trace) : TracedPopup(signalBus, trace);

[PopupInfo("Plain", isCloseWhenTapOutside: true)]
public sealed class B(SignalBus signalBus, List<string> trace) : TracedPopup(signalBus, trace)
{
    public bool Refuses { get; set; }

    /// <summary>
    /// Read at each call, so a test can switch Refuses while the popup is open; it starts as false
    /// and the answer is then true.
    /// </summary>
    public override bool EscapeAction() => !Refuses;
}

/// <summary>Lies over others without a ground of its own.</summary>
[PopupInfo("Plain", isCloseWhenTapOutside: true, mustHaveBlurBackground: false)]
public sealed class C(SignalBus signalBus, List<string> trace) : TracedPopup(signalBus, trace);

namespace Drellix.Game.App.Screens.Items;

/// <summary>Fills a small part of a screen, such as a row. Unlike a screen it has no states and tells nobody.</summary>
/// <typeparam name="TView">Also names the template, unless <see cref="TemplatePath"/> says otherwise.</typeparam>
public abstract class BaseUIItemPresenter<TView> : IUIPresenter where TView : Component, IUIView
{
    public TView? View { get; private set; }

    protected virtual string TemplatePath { get; } = typeof(TView).Name;

    public void SetView(IUIView viewInstance) => View = (TView)viewInstance;

    /// <summary>Makes the view below a parent, once.</summary>
    public async Task SetView(Transform parent)
    {
        if (View is null) View = await this.CreateView<TView>(TemplatePath, parent);
    }
}

public abstract class BaseUIItemPresenter<TView, TModel> : BaseUIItemPresenter<TView> where TView : Component, IUIView
{
    public abstract void BindData(TModel param);
}

public abstract class BaseUIItemPresenter<TView, TModel1, TModel2> : BaseUIItemPresenter<TView> where TView : Component, IUIView
{
    public abstract void BindData(TModel1 param1, TModel2 param2);
}

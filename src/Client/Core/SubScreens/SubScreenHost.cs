namespace VEM.SceneManagement;

/// <summary>
/// Shows the sub-screen that a model's property names. Switches run one at a time, and the latest wins. If one fails, the property is set
/// back to the previous sub-screen.
/// </summary>
sealed class SubScreenHost<TType>(PresenterBase owner, ReactiveProperty<TType> type, SceneObject container, object[] shared)
    : ISubScreenHost
    where TType : struct, Enum
{
    readonly CancellationTokenSource life = CancellationTokenSource.CreateLinkedTokenSource(owner.Gone);
    readonly Dictionary<TType, PresenterBase> presenters = [];
    readonly Dictionary<string, Component> views = [];
    readonly SubScreenGate gate = container.Get<SubScreenGate>() ?? container.Add<SubScreenGate>();
    Component? frontView;

    /// <summary>The sub-screen that is open or being opened; null while sub-screens change.</summary>
    TType? visited;

    /// <summary>The sub-screen that was last opened successfully.</summary>
    TType? shown;
    int changes;
    bool isSwitching;

    public PresenterBase? Current => visited is { } key ? presenters[key] : null;

    /// <summary>Shows the first sub-screen. The task completes when it is open, and is cancelled if none can be shown.</summary>
    public async Task Start()
    {
        gate.Guard.Prepare(owner.AskingPress);
        type.Skip(1).TakeUntil(life.Token).Subscribe(OnChange);
        if (!await Settle())
            throw new OperationCanceledException();
    }

    void OnChange(TType next)
    {
        changes++;
        gate.Guard.Prepare(owner.AskingPress);
        // Start the switch before the old sub-screen ends, so that the input stays locked and the cover stays closed in between.
        if (!isSwitching)
            Switch().Forget();
        if (!next.Equals(visited))
            EndVisit();
    }

    async Task Switch()
    {
        using IDisposable hold = owner.Gate.Hold(life.Token);
        if (!await Settle())
            await owner.Root.FallBack();
    }

    /// <returns>False if neither the wanted sub-screen nor the previous one can be shown.</returns>
    async Task<bool> Settle()
    {
        isSwitching = true;
        bool isNew = false;
        // Wait a moment: the code that has set the type may still be changing the model.
        await Task.Yield();
        while (!type.Value.Equals(visited))
        {
            ActionPresenter.StopIfOver(life.Token);
            (TType next, int asked) = (type.Value, changes);
            bool isOpen = await Enter(next);
            ActionPresenter.StopIfOver(life.Token);
            if (isOpen)
                (shown, isNew) = (next, true);
            if (isOpen || changes != asked)
                continue;
            if (shown is not { } before || before.Equals(next))
                return false;
            type.Value = before;
        }
        isSwitching = false;
        if (isNew)
            Current!.Welcome();
        return true;
    }

    /// <returns>Whether the sub-screen is open.</returns>
    async Task<bool> Enter(TType next)
    {
        Component? view = null;
        if (!await ActionPresenter.Attempt(async () => view = await Prepare(next)) || !next.Equals(type.Value))
            return false;
        visited = next;
        if (await presenters[next].VisitIn(owner, () => Show(view!)))
            return true;
        EndVisit();
        return false;
    }

    /// <summary>Creates the sub-screen's view and presenter if they don't exist yet.</summary>
    async Task<Component> Prepare(TType next)
    {
        SubScreen screen = SubScreen.Find(next);
        if (!SubScreen.AreKept)
            Forget(screen.Template);
        Component view = views.GetValueOrDefault(screen.Template) ?? await Build(screen.Template);
        if (!presenters.ContainsKey(next))
            presenters[next] = Construct.New<PresenterBase>(screen.Presenter, [view, .. shared]);
        return view;
    }

    /// <summary>
    /// Removes the kept view of a template, and its presenters. If the view is visible, it stays until the next one replaces it.
    /// </summary>
    void Forget(string template)
    {
        if (!views.Remove(template, out Component? view))
            return;
        if (view != frontView)
            view.Object.Destroy();
        foreach (TType type in presenters.Keys.Where(type => SubScreen.Find(type).Template == template).ToArray())
        {
            presenters[type].Dispose();
            presenters.Remove(type);
        }
    }

    async Task<Component> Build(string path)
    {
        Template template = await owner.Load<Template>(path) ?? throw new InvalidOperationException($"{path} could not be loaded.");
        await owner.EaseFrame();
        ActionPresenter.StopIfOver(life.Token);
        SceneObject built = template.Instantiate(container);
        IBaseSubView view = built.Get<IBaseSubView>() ?? throw new InvalidOperationException($"{path} is no view of a sub-screen.");
        if (view is SubViewBase guarded)
            guarded.Guard = gate.Guard;
        try
        {
            view.Initialize();
        }
        finally
        {
            built.SetActive(false);
        }
        views[path] = (Component)view;
        await owner.EaseFrame();
        ActionPresenter.StopIfOver(life.Token);
        return (Component)view;
    }

    /// <summary>Replaces the previous view. Call it when the new view is ready, so that the player never sees an empty screen.</summary>
    async Task Show(Component view)
    {
        if (frontView is { } old && old != view)
        {
            await ((IBaseSubView)old).Hide();
            ActionPresenter.StopIfOver(life.Token);
            old.Object.SetActive(false);
        }
        frontView = view;
        view.Object.SetActive(true);
        gate.Guard.Begin();
        await ((IBaseSubView)view).Show();
    }

    void EndVisit()
    {
        PresenterBase? leaving = Current;
        visited = null;
        leaving?.EndVisit();
    }

    public void Dispose()
    {
        life.Cancel();
        visited = null;
        foreach (PresenterBase presenter in presenters.Values)
            presenter.Dispose();
        foreach (Component view in views.Values)
            view.Object.Destroy();
    }
}

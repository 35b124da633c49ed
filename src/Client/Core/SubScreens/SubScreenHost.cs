namespace VEM.SceneManagement;

/// <summary>
/// Shows the sub-screen that a model names. Switches run one at a time, and the latest wins. If one fails, the model is set back to the
/// previous sub-screen.
/// </summary>
sealed class SubScreenHost<TType>(PresenterBase owner, ReactiveProperty<TType> type, SceneObject container, object[] shared)
    : ISubScreenHost
    where TType : struct, Enum
{
    readonly CancellationTokenSource life = CancellationTokenSource.CreateLinkedTokenSource(owner.Alive);
    readonly Dictionary<TType, PresenterBase> presenters = [];
    readonly Dictionary<string, Component> views = [];
    Component? frontView;

    /// <summary>The sub-screen whose visit has begun and not ended.</summary>
    TType? visited;

    /// <summary>The last sub-screen that was open.</summary>
    TType? shown;
    int changes;
    bool isSwitching;

    public PresenterBase? Current => visited is { } key ? presenters[key] : null;

    /// <summary>Completes when the first sub-screen is open. Cancelled when none can be shown.</summary>
    public async Task Start()
    {
        type.Skip(1).TakeUntil(life.Token).Subscribe(OnChange);
        if (!await Settle())
            throw new OperationCanceledException();
    }

    void OnChange(TType next)
    {
        changes++;
        // Before the visit ends, so that input and the cover stay as they are between two sub-screens.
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

    /// <returns>False when neither the wanted sub-screen nor the one before can be shown.</returns>
    async Task<bool> Settle()
    {
        isSwitching = true;
        bool isNew = false;
        // The code that has set the type may not be done with the model yet.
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

    /// <summary>Creates view and presenter if they don't exist yet.</summary>
    async Task<Component> Prepare(TType next)
    {
        SubScreen screen = SubScreen.Find(next) ?? throw new InvalidOperationException($"No presenter is marked as the sub-screen {next}.");
        if (!SubScreen.AreKept)
            Forget(screen.Template);
        Component view = views.GetValueOrDefault(screen.Template) ?? await Build(screen.Template);
        if (!presenters.ContainsKey(next))
            presenters[next] = Construct.New<PresenterBase>(screen.Presenter, [view, .. shared]);
        return view;
    }

    /// <summary>The one in front stays until another takes its place.</summary>
    void Forget(string template)
    {
        if (!views.Remove(template, out Component? view))
            return;
        if (view != frontView)
            view.Object.Destroy();
        foreach (TType type in presenters.Keys.Where(type => SubScreen.Find(type)!.Template == template).ToArray())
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

    /// <summary>The previous view stays until now, so that the player never looks at an empty screen.</summary>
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

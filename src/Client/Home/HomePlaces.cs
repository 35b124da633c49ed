namespace VEM.Home;

/// <summary>The three positions of the home screen, and the characters there.</summary>
sealed class HomePlaces(HomePresenter home, HomeModel model, HomeView view, HomeVoices voices) : ActionPart(home)
{
    public Task ChangeScreenPosition(bool isRight)
    {
        voices.HushGreeting();
        return model.ChangeScreenPosition(isRight) ? MoveTo(model.GetScreenPosition()) : Task.CompletedTask;
    }

    /// <summary>Moves the content of the previous position out of the screen, and that of the next one in.</summary>
    public async Task MoveTo(HomeScreenPosition next)
    {
        if (next != HomeScreenPosition.Right)
            view.UpdateJukeboxEffect(false);
        List<int> shown = model.GetActiveCharaIndices();
        IEnumerable<Task> places = Enumerable
            .Range(0, (int)HomeScreenPosition.Max)
            .Cast<HomeScreenPosition>()
            .Select(place => view.UpdateActivationBackground(place, model.GetScreenMoveDirection(place), place == next));
        IEnumerable<Task> characters = model.CharaPictures.Select(chara =>
            view.UpdateActivationCharas(chara.Idx, chara.Position, model.GetScreenMoveDirection(chara.Position), shown.Contains(chara.Idx))
        );
        await Task.WhenAll([.. places, .. characters]);
        StopIfOver();
        UpdateAnnounce();
        await HandOverScenery();
        if (next == HomeScreenPosition.Right)
            view.UpdateJukeboxEffect(true);
    }

    void UpdateAnnounce()
    {
        view.UpdateLeftAdvAnnouce(model.GetLeftAdvAnnounceIsDisplayed(), model.GetLeftAdvAnnounceIsNotPlayed());
        view.UpdateRightdvAnnouce(model.GetRightAdvAnnounceIsDisplayed(), model.GetRightAdvAnnounceIsNotPlayed());
    }

    /// <summary>Shows the characters of the model, now and whenever they change.</summary>
    public void SubscribeCharaRP()
    {
        foreach (HomeCharaPictureModel chara in model.CharaPictures)
        {
            Bind(chara.Id.CombineLatest(chara.Transformed, (_, _) => chara), each => Reload(each).Forget());
            Bind(chara.Scenario.IsNotPlayed.CombineLatest(chara.Scenario.Scenario, (_, _) => chara), UpdateScenario);
        }
        Bind(model.UniquePicture.HasReport, view.UpdateHasReport);
    }

    async Task Reload(HomeCharaPictureModel chara)
    {
        await view.UpdateChara(
            chara.Idx,
            chara.GetCharaPath(),
            chara.GetFaceValue(),
            chara.GetHasWeaponValue(),
            chara.GetTransformedValue()
        );
        view.UpdateColor(chara.Idx, SKColors.White, model.TimeOfDay);
    }

    void UpdateScenario(HomeCharaPictureModel chara)
    {
        view.UpdateActiveAdvBtn(chara.Idx, HomeModel.HasScenario(chara), chara.Scenario.GetIsNotPlayedValue());
        UpdateAnnounce();
    }

    /// <summary>Lets the tapped character react with another face, a jump and a voice line.</summary>
    public async Task OnClickChara(int slot)
    {
        CancellationToken unwanted = voices.Begin(slot);
        if (model.GetCharaReaction(slot) is not { } reaction || await voices.LoadLine(reaction) is not { } line)
            return;
        PlaySe(Se.Poke);
        view.UpdateFace(slot, reaction.Face);
        view.DoTapAction(slot);
        await Clock.Until(() => !view.IsTapAction(slot), unwanted);
        // Don't wait for the end of the line: the player can go on meanwhile.
        voices.Speak(slot, line, unwanted).Forget();
    }

    public Task LoadHomeBg()
    {
        IEnumerable<Task> places = Enumerable
            .Range(0, (int)HomeScreenPosition.Max)
            .Cast<HomeScreenPosition>()
            .Select(place =>
                view.UpdateBackground(
                    place,
                    [model.GetBackgroundPath(isFront: false, place), model.GetBackgroundPath(isFront: true, place)]
                )
            );
        return Task.WhenAll([.. places, view.UpdateJukeBoxSprite(model.GetJukeBoxPath(), model.GetJukeBoxEffectPath())]);
    }

    /// <summary>
    /// Gives the background of the other screens the same picture as the home screen's own, and hides it until the player leaves the home
    /// screen.
    /// </summary>
    async Task HandOverScenery()
    {
        await BackGroundController.UpdateBackGround_FullPath(model.GetBackgroundPath(isFront: false, model.GetScreenPosition()));
        StopIfOver();
        BackGroundController.Hide();
    }
}

namespace VEM.Network;

/// <summary>Sends calls to the server, and interprets its answers.</summary>
public static partial class HttpClient
{
    /// <summary>
    /// Calls that must not be lost, each with the warning that is added to the question whether to retry. Sending them twice is harmless.
    /// </summary>
    static readonly Dictionary<ApiName, string> costly = new()
    {
        [ApiName.BattleEnd] = "タイトルに戻ると、バトルの結果は失われます。",
        [ApiName.StoryDataSave] = "タイトルに戻ると、いま読んだ物語は記録されません。",
        [ApiName.TutorialUpdate] = "タイトルに戻ると、いまの場面をはじめからやりなおします。",
    };

    /// <summary>Calls the server and keeps the answer in <see cref="RepositoryClient"/>.</summary>
    /// <returns>
    /// Null if the call has failed and the player has been told. Without <paramref name="useErrorHandling"/> the player isn't told, and the
    /// result contains the failure.
    /// </returns>
    public static async Task<NetworkResult?> Post<TRequest, TResult>(
        ApiName apiName,
        TRequest requestBody,
        bool useErrorHandling,
        Action? onSuccess = null,
        Action? onError = null
    )
        where TRequest : IRequest
        where TResult : class, IResult
    {
        if (await Call(apiName, requestBody, typeof(TResult), useErrorHandling, onError) is not { } call)
            return null;
        NetworkResult result = ProcessCommon(call);
        bool isNotice = result.Code == AnswerCode.Notice;
        // Use the result of a battle even if the envelope reports an error.
        bool isAnswered = result.Type == ResultType.Success || (apiName == ApiName.BattleEnd && call.Answer is { HasResult: true });
        // A notice without a result must not replace the answer that is remembered for this endpoint.
        if (isAnswered || (isNotice && call.Answer is { HasResult: true }))
            RepositoryClient.Add(apiName, call.Answer!.Result);
        Log(result, call.Request);
        (isAnswered || isNotice ? onSuccess : onError)?.Invoke();

        if (!useErrorHandling || (isAnswered && !isNotice))
            return result;
        if (isNotice)
        {
            await ShowErrorMessage(result);
            return null;
        }
        if (costly.TryGetValue(apiName, out string? cost) && CanRetry(result))
        {
            if (!await IsToRetry($"{TextOf(result.Message)}\n{cost}"))
                return null;
            return await Post<TRequest, TResult>(apiName, requestBody, useErrorHandling, onSuccess, onError);
        }
        await OnError(result, offersUpdate: true);
        return null;
    }

    /// <summary>Calls an endpoint whose answer consists only of the envelope that all answers have.</summary>
    /// <returns>
    /// Null if the call has failed and the player has been told. Without <paramref name="useErrorHandling"/> the player isn't told, and the
    /// result contains the failure.
    /// </returns>
    public static async Task<NetworkResult?> Post<TRequest>(ApiName apiName, TRequest requestBody, bool useErrorHandling)
        where TRequest : IRequest
    {
        if (await Call(apiName, requestBody, typeof(EmptyRepository), useErrorHandling) is not { } call)
            return null;
        NetworkResult result = ProcessCommon(call);
        Log(result, call.Request);
        if (!useErrorHandling || result.Type == ResultType.Success)
            return result;
        await OnError(result, offersUpdate: false);
        return null;
    }

    /// <summary>Calls an endpoint whose answer has no envelope.</summary>
    /// <returns>Whether the call has succeeded.</returns>
    public static async Task<bool> SimplePost<TRequest, TResult>(
        ApiName apiName,
        TRequest requestBody,
        bool useErrorHandling,
        Action? onSuccess = null,
        Action? onError = null
    )
        where TRequest : IRequest
        where TResult : class, IResult
    {
        if (await Call(apiName, requestBody, typeof(TResult), useErrorHandling, onError) is not { } call)
            return false;
        bool isAnswered = call.Request.Outcome == WebOutcome.Success && call.Answer?.Result is not null;
        if (isAnswered)
            RepositoryClient.Add(apiName, call.Answer!.Result);
        (isAnswered ? onSuccess : onError)?.Invoke();
        if (isAnswered)
            return true;
        NetworkResult result = NoAnswer(call.Request);
        Log(result, call.Request);
        if (useErrorHandling)
            await OnError(result, offersUpdate: false);
        return false;
    }

    /// <summary>Sends a call. If there is no connection, the player can try again.</summary>
    /// <returns>
    /// The request with the server's answer, which is null if there is none or if it is unreadable. The whole result is null if the client
    /// has restarted meanwhile, or if the player doesn't try again.
    /// </returns>
    static async Task<(WebRequest Request, ServerAnswer? Answer)?> Call<TRequest>(
        ApiName apiName,
        TRequest requestBody,
        Type result,
        bool asksPlayer,
        Action? onError = null
    )
        where TRequest : IRequest
    {
        int start = Restarts;
        for (bool isAgain = false; ; isAgain = true)
        {
            var waiting = new LatestOperation();
            // Show an overlay for a repeated call: the caller's own was hidden when the player was asked whether to try again. Costly calls
            // are repeated by calling this method anew, so they always need an overlay.
            if (isAgain || costly.ContainsKey(apiName))
                LoadingController.CoverLate(waiting.Begin()).Forget();
            ServerAnswer? answer = null;
            WebRequest request = await SendRequest(apiName, requestBody, received => answer = ResponseToJson(received.Data, result));
            waiting.Cancel();
            if (start != Restarts)
                return null;
            bool isUnsent = request.Error?.StartsWith(WebRequest.NoConnection, StringComparison.Ordinal) == true;
            if (!isUnsent || !asksPlayer || IsRestarting || costly.ContainsKey(apiName))
                return (request, answer ?? ReadRefusal(request, result));
            onError?.Invoke();
            if (!await IsToReconnect())
                return null;
        }
    }

    /// <summary>
    /// Reads the answer of a request that has failed with an HTTP error status. During maintenance, for example, a server may answer in
    /// this way.
    /// </summary>
    /// <returns>Null if the server's answer contains nothing to tell the player.</returns>
    static ServerAnswer? ReadRefusal(WebRequest request, Type result)
    {
        if (request.Outcome != WebOutcome.ProtocolError || ResponseToJson(request.Data, result, isExpected: false) is not { } answer)
            return null;
        NetworkResult told = Classify(answer.Envelope);
        bool isTold = told.Type is ResultType.Maintenacce or ResultType.VersionUp || !string.IsNullOrEmpty(told.Message);
        return isTold ? answer : null;
    }

    static NetworkResult NoAnswer(WebRequest request) =>
        new(ResultType.Error, -1, request.Outcome == WebOutcome.ConnectionError ? ConnectionLost : null);

    /// <summary>Stores the tokens and the envelope of the server's answer, and classifies the answer.</summary>
    static NetworkResult ProcessCommon((WebRequest Request, ServerAnswer? Answer) call)
    {
        if (call.Answer is not { } answer)
            return NoAnswer(call.Request);
        if (
            call.Request.ResponseHeaders.TryGetValue(Service.AccessTokenName, out string? accessToken)
            && call.Request.ResponseHeaders.TryGetValue(Service.GameTokenName, out string? gameToken)
        )
            SetToken(accessToken, gameToken);
        RepositoryClient.Add(ApiName.Common, answer.Envelope);
        NetworkResult result = Classify(answer.Envelope);
        return result.Type == ResultType.Success && answer.Result is null ? NoAnswer(call.Request) : result;
    }

    static NetworkResult Classify(CommonRepository common)
    {
        if (common.maint_data.maint_flg == 1 && !SceneController.CheckMaintenance)
            return new(ResultType.Maintenacce, common.code, "メンテナンスに入りました。");
        if (IsVersionUp(common.pfm_data.min_app_ver) && !SceneController.CheckMaintenance)
            return new(ResultType.VersionUp, common.code, "最新のバージョンが公開されています。\r\n更新をお願いいたします。");
        if (common.code != AnswerCode.Success)
            return new(ResultType.Invalid, common.code, common.error_msg);
        bool hasNewAssets = IsAssetVersionCheck(common.pfm_data.asset_hash) && !SceneController.BeforeReceiptAssetHash;
        return hasNewAssets || common.is_not_received_login_bonus >= 1
            ? new(ResultType.AssetUpdate, common.code, "データが更新されました。 \r\nタイトルへ戻ります。")
            : new(ResultType.Success, common.code);
    }

    /// <summary>Returns whether the server requires a newer version of the application than this one.</summary>
    public static bool IsVersionUp(string? min_ver)
    {
        if (string.IsNullOrEmpty(min_ver))
            return false;
        foreach (var (least, own) in min_ver.Split('.').Zip(Application.Version.Split('.')))
        {
            int difference = Number(least).CompareTo(Number(own));
            if (difference != 0)
                return difference > 0;
        }
        return false;
    }

    static int Number(string text) => int.TryParse(text, out int number) ? number : 0;

    /// <summary>Returns whether the server's assets are newer than the player's.</summary>
    public static bool IsAssetVersionCheck(string? version) =>
        int.TryParse(version, out int newest) && GameManager.Existing?.AssetVersion < newest;

    // Bodies and tokens are not logged: others may see the log.
    static void Log(NetworkResult result, WebRequest request)
    {
        string line = $"{request.Address}: {request.Outcome} {request.Error} {result}";
        if (result.Type == ResultType.Success)
            VEMDebug.Log(line);
        else
            VEMDebug.LogWarning(line);
    }
}

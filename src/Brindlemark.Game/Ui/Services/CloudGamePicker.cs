using Brindlemark.Game.Ui.Options;

namespace Brindlemark.Game.Ui.Services;

/// <summary>Shows the newest cloud copies, to choose one or delete some.</summary>
public sealed class CloudGamePicker : ListWindow
{
    private const float SECONDS_UNNOTICED = .3f;

    public static CloudGamePicker instance = null!;

    private Pool<CloudGameRow> rows = null!;
    private Node emptyPerch = null!;
    private Action<PickerStatus, ISavedGameMetadata?>? answer;
    private string title = "";
    private int mostGames;

    public override void Init()
    {
        instance = this;
        emptyPerch = new Row
        {
            Justify = Alignment.Centre, Children = [new Slot { Mark = "raven", Width = 280, Height = 280 }],
        };
        var list = new Column { Name = "CloudCopies", Padding = (28, 14, 28, 14), Gap = 24, Children = [emptyPerch] };
        rows = new(list, () => new CloudGameRow(game => Leave(PickerStatus.SavedGameSelected, game), AskToDelete));
        BuildTree(list);
    }

    public override void Close() => Leave(PickerStatus.UserClosedUI);

    /// <summary>Opens once the copies are found, and tells how it ended.</summary>
    public void Offer(string newTitle, int most, Action<PickerStatus, ISavedGameMetadata?> tell)
    {
        (title, mostGames, answer) = (Markup.Literal(newTitle), most, tell);
        Persistence.RefreshLocalGameMetaData();
        CallLater(ShowWaiting, SECONDS_UNNOTICED);
        Fetch();
    }

    /// <summary>A slow folder must neither leave the press unanswered nor open the window over another room.</summary>
    private void ShowWaiting()
    {
        rows.HideAll();
        emptyPerch.IsActive = true;
        Show(title, "The raven is looking for your copies...");
    }

    private void Fetch() => GameServices.Current!.FetchAll((status, games) =>
    {
        CancelCall(nameof(ShowWaiting));
        if (answer is null)
            return;
        if (status == RequestStatus.Success)
            List(games);
        else
            Leave(status switch
            {
                RequestStatus.TimeoutError => PickerStatus.TimeoutError,
                RequestStatus.AuthenticationError => PickerStatus.AuthenticationError,
                _ => PickerStatus.InternalError,
            });
    });

    private void List(List<ISavedGameMetadata> games)
    {
        rows.Show(games.OrderByDescending(game => game.LastModifiedTimestamp).Take(mostGames),
            (row, game) => row.Show(game));
        emptyPerch.IsActive = games.Count == 0;
        Show(title,
            games.Count == 0 ? "The raven has nothing for you. Switch on Cloud Sync for a game to give it a copy."
            : games.Count > mostGames ? $"The newest {mostGames} of {games.Count} copies in the cloud"
            : "Your copies in the cloud");
    }

    private void AskToDelete(ISavedGameMetadata game)
    {
        DialogBox.RequestShowDialog?.Invoke(
            "Delete Game", "Delete this copy from the cloud?", DialogBox.KILL_SPRITE,
            DialogButtonSpecification.Cancel(),
            new DialogButtonSpecification { caption = "Delete", buttonCallback = Delete });

        void Delete()
        {
            DialogBox.RequestCloseDialog?.Invoke();
            GenericCloudSaveSystem.instance!.DeleteCloudGame(game);
            SetupOptions.RequestDisplayGameList?.Invoke(); // a row may still speak of this copy
            Fetch();
        }
    }

    private void Leave(PickerStatus status, ISavedGameMetadata? game = null)
    {
        var tell = answer;
        (answer, IsActive) = (null, false);
        tell?.Invoke(status, game);
    }
}
